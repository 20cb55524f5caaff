import MarkdownIt, { type Token } from 'markdown-it'
import { WITHOUT_SPACES } from '@/foundation/helpers/RegexHelper'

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

const hasNoSpaces = new RegExp(`[${WITHOUT_SPACES}]`)

/**
 * By itself, markdown-it expects a space after bold words that end in a punctuation mark, and would show the
 * asterisks of "**注意：**请". It would also take those of "5*200*12" for italics and show "520012".
 */
parser.inline.State = class extends parser.inline.State {
  scanDelims(start: number, canSplitWord: boolean) {
    const found = super.scanDelims(start, canSplitWord)
    const before = this.src.charAt(start - 1)
    const after = this.src.charAt(start + found.length)
    if (/^\d\d$/.test(before + after)) return { ...found, can_open: false, can_close: false }
    if (!canSplitWord || !hasNoSpaces.test(before + after)) return found
    // Before a comma, asterisks belong to the text: "姓名*、电话*".
    return { ...found, can_open: /[^\s,，、。；：！？)）]/.test(after), can_close: /\S/.test(before) }
  }
}

const LINE_BREAK = /<br\s*\/?>\s*/iy

/** Outside tables too, the assistant breaks lines with `<br>`, often at the end of a line. */
parser.inline.ruler.before('html_inline', 'br', (state, silent) => {
  LINE_BREAK.lastIndex = state.pos
  const tag = LINE_BREAK.exec(state.src)?.[0]
  if (!tag) return false
  if (!silent) state.push('hardbreak', 'br', 0).content = '\n'
  state.pos += tag.length
  return true
})

const URL_WITH_SPACES = /https?:\/\/[^\s()"']+(?: +(?:[^\s()"']|\([^()"'\n]*\))+)+(?=\))/y

/** Addresses of documents often contain spaces: `[Policy](https://a.b/Leave Policy (2024).pdf)`. */
const { parseLinkDestination } = parser.helpers
parser.helpers = {
  ...parser.helpers,
  parseLinkDestination(text, start, end) {
    URL_WITH_SPACES.lastIndex = start
    const url = URL_WITH_SPACES.exec(text)?.[0]
    return url ? { ok: true, pos: start + url.length, str: url } : parseLinkDestination(text, start, end)
  },
}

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

export function parseMarkdown(text: string) {
  const nodes = nest(parser.parse(text, {}))
  // Markdown hides lines such as "[1]: https://a.b". A block of them is the answer's list of sources.
  return nodes.length ? nodes : nest(parser.parse(text.replace(/^ {0,3}\[/gm, '\\['), {}))
}
/** Parses text without block elements, such as the content of a table cell. */
export const parseInline = (text: string) => nest(parser.parseInline(text, {}))
