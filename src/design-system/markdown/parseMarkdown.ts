import MarkdownIt, { type Token } from 'markdown-it'

export type MarkdownNode = {
  /** markdown-it's token type without "_open": "paragraph", "fence", "strong". */
  type: string
  /** HTML tag name: "h2", "th". */
  tag: string
  text: string
  /** Text after an opening fence: the language of the code. */
  info: string
  attributes: Record<string, string | number>
  /** True for a paragraph in a list without blank lines between its items. */
  isTight: boolean
  /** Index among the siblings. Appending text does not change the keys of earlier nodes. */
  key: string
  children: MarkdownNode[]
}

const parser = new MarkdownIt({ typographer: true, linkify: true })
// `fuzzyLink` would also turn "main.py" and "README.md" into links.
parser.linkify.set({ fuzzyLink: false })

/** Turns markdown-it's flat list of opening and closing tokens into a tree. */
function nest(tokens: Token[]): MarkdownNode[] {
  const root: MarkdownNode[] = []
  const open = [root]
  for (const token of tokens) {
    if (token.nesting < 0) {
      open.pop()
      continue
    }
    const siblings = open[open.length - 1]
    if (token.type === 'inline') {
      siblings.push(...nest(token.children ?? []))
      continue
    }
    const node: MarkdownNode = {
      type: token.type.replace(/_open$/, ''),
      tag: token.tag,
      text: token.content,
      info: token.info,
      attributes: Object.fromEntries(token.attrs ?? []),
      isTight: token.hidden,
      key: String(siblings.length),
      children: [],
    }
    siblings.push(node)
    if (token.nesting > 0) open.push(node.children)
  }
  return root
}

export const parseMarkdown = (text: string) => nest(parser.parse(text, {}))
/** Parses text without block elements, such as the content of a table cell. */
export const parseInline = (text: string) => nest(parser.parseInline(text, {}))
