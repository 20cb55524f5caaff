import { endsOfHidden, TAG_NAME } from '@/foundation/helpers/htmlTags'
import { htmlEntities } from '@/platform/html-entities'

export type HtmlElement = { tag: string; attributes: Record<string, string>; children: HtmlNode[] }
export type HtmlNode = string | HtmlElement

const VOID = new Set(['br', 'hr', 'img', 'input', 'meta', 'link', 'col', 'source', 'wbr', 'embed', 'oembed'])
/** Elements whose content is not parsed as markup. */
const RAW = new Set(['script', 'style', 'title', 'textarea', 'noscript', 'xmp'])
const rawEnd = (tag: string) => new RegExp(`</${tag}\\b`, 'gi')

/**
 * Elements below this depth are flattened and lose their styles, because code that reads the tree recurses
 * into each level.
 */
const DEEPEST = 100

// Start tags that implicitly close open elements, up to the nearest element in `until`.
const row = { ends: ['tr', 'td', 'th'], until: ['table'] }
const cell = { ends: ['td', 'th'], until: ['tr', 'table'] }
const term = { ends: ['dt', 'dd'], until: ['dl'] }
const IMPLIED_ENDS: Record<string, { ends: string[]; until: string[] }> = {
  li: { ends: ['li'], until: ['ul', 'ol'] },
  tr: row,
  tbody: row,
  tfoot: row,
  td: cell,
  th: cell,
  dt: term,
  dd: term,
}
const CELL = /^t[dh]$/
const TABLE_PART = /^(?:table|thead|tbody|tfoot|tr|td|th|caption)$/
const ENDS_PARAGRAPH = /^(?:p|div|ul|ol|dl|table|h[1-6]|blockquote|pre|figure|hr|section|article)$/

const ATTRIBUTE = /[\s/]*([^\s=<>/"']+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s<>]+)))?/y
const TAG_START = new RegExp(`<(/?)(${TAG_NAME})`, 'iy')
const NO_TEXT = /<!(?:doctype\b|\[)/iy
const TAG_END = /[\s/]*>/y

/** Matches a sticky pattern at a position. Returns the match and where it ends. */
function readAt(pattern: RegExp, html: string, at: number) {
  pattern.lastIndex = at
  const match = pattern.exec(html)
  return match && { match, end: pattern.lastIndex }
}

function readTag(html: string, at: number, text: (encoded: string) => string) {
  const name = readAt(TAG_START, html, at)
  if (!name) return undefined
  const attributes: Record<string, string> = {}
  let position = name.end
  for (let next = readAt(ATTRIBUTE, html, position); next; next = readAt(ATTRIBUTE, html, position)) {
    const [, key, double, single, bare] = next.match
    attributes[key.toLowerCase()] ??= text(double ?? single ?? bare ?? '')
    position = next.end
  }
  // As in browsers: addresses of shared folders often have spaces, and mail programs wrap long addresses.
  if (attributes.href)
    attributes.href = attributes.href
      .trim()
      .replace(/[\t\r\n]/g, '')
      .replace(/\s/g, '%20')
  const end = readAt(TAG_END, html, position)
  return end && { isEnd: !!name.match[1], tag: name.match[2].toLowerCase(), attributes, end: end.end }
}

/**
 * Parses server HTML into a tree, tolerating errors as browsers do. The HTML itself is never inserted into a
 * page: the code that renders the tree decides which tags it supports. (Existing parsers would add ten times
 * as much code to the first load.)
 */
export function parseHtml(html: string, { hasEntities = true } = {}): HtmlNode[] {
  const text = hasEntities ? htmlEntities.decodeText : (plain: string) => plain
  const attributeText = hasEntities ? htmlEntities.decodeAttribute : text
  const root: HtmlElement = { tag: '', attributes: {}, children: [] }
  const open = [root]
  let flattened = 0 // number of open elements below `DEEPEST`
  const add = (node: HtmlNode) => open[open.length - 1].children.push(node)
  const endNearest = (tags: string[], until: string[] = []) => {
    for (let i = open.length - 1; i > 0 && !until.includes(open[i].tag); i--) {
      if (tags.includes(open[i].tag)) open.length = i
    }
  }

  const lastEnd = endsOfHidden(html)
  const lastRemark = html.lastIndexOf('-->')
  const remarkEnd = (at: number) => {
    if (html.startsWith('<!--', at)) return lastRemark > at ? html.indexOf('-->', at) + 3 : 0
    return readAt(NO_TEXT, html, at) ? html.indexOf('>', at) + 1 : 0
  }

  let written = 0
  const flush = (end: number) => {
    if (end > written) add(text(html.slice(written, end)))
  }
  for (let at = html.indexOf('<'); at >= 0; at = html.indexOf('<', at)) {
    const remark = remarkEnd(at)
    if (remark) {
      flush(at)
      at = written = remark
      continue
    }
    const found = readTag(html, at, attributeText)
    if (!found || (!found.isEnd && lastEnd(found.tag) < at)) {
      at++ // not a tag, or an unclosed one that would hide all the rest: both are text
      continue
    }
    flush(at)
    at = written = found.end
    const { tag, attributes } = found
    if (found.isEnd) {
      if (tag === 'br') add({ tag, attributes, children: [] })
      else if (flattened > 0) flattened--
      else {
        // As in browsers, a wrong end tag in a cell does not close an element around the table.
        const isContent = !TABLE_PART.test(tag)
        const index = open.findLastIndex(
          (element) => element.tag === tag || (isContent && CELL.test(element.tag)),
        )
        if (index > 0 && open[index].tag === tag) open.length = index
      }
      continue
    }
    if (flattened === 0) {
      if (ENDS_PARAGRAPH.test(tag) && open[open.length - 1].tag === 'p') open.pop()
      const implied = IMPLIED_ENDS[tag]
      if (implied) endNearest(implied.ends, implied.until)
    }
    const element: HtmlElement = { tag, attributes, children: [] }
    add(element)
    if (RAW.has(tag)) {
      const end = readAt(rawEnd(tag), html, at)
      at = written = end ? end.match.index : html.length
    } else if (!VOID.has(tag)) {
      if (open.length > DEEPEST) flattened++
      else open.push(element)
    }
  }
  flush(html.length)
  return root.children
}
