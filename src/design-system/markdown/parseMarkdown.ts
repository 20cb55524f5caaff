import MarkdownIt, { type Token } from 'markdown-it'

export type MarkdownNode = {
  /** As the parser names its tokens, without "_open": "paragraph", "fence", "strong". */
  type: string
  /** The element it would be on a page: "h2", "th". */
  tag: string
  text: string
  /** What follows an opening fence: the language of the code. */
  info: string
  attributes: Record<string, string | number>
  /** A paragraph of a list whose items stand close together. */
  isTight: boolean
  /** Its place among its neighbours. A text that grows keeps the places of what stands before. */
  key: string
  children: MarkdownNode[]
}

const parser = new MarkdownIt({ typographer: true, linkify: true })
// With it "main.py" and "README.md" would be links too.
parser.linkify.set({ fuzzyLink: false })

/** The parser gives a flat list in which elements open and close. */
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
/** A text that stands inside a block, such as a cell. */
export const parseInline = (text: string) => nest(parser.parseInline(text, {}))
