const words = (text: string) => text.trim().split(/\s+/)

/** What stands inside these is never shown. */
export const HIDDEN_TAGS = words(`
  script style title template noscript head svg math object embed applet audio canvas textarea select button xmp
`)

const SHOWN_TAGS = words(`
  a abbr address article aside b bdo big blockquote body br caption center cite code col colgroup dd del dfn div dl dt
  em fieldset figcaption figure font footer form h1 h2 h3 h4 h5 h6 header hr html i iframe img input ins kbd legend li
  link main mark mention meta nav nobr oembed ol p picture pre q s samp section seemore small source span strike strong
  sub sup table tbody td tfoot th thead tr tt u ul var video wbr
`)

// Word processors bring names of their own: <o:p>.
const nameOf = (tags: string[]) => `(?:${tags.join('|')}|(?:o|w|v|m|st1):[a-z]+)(?=[\\s/>])`

/** The name of any tag. What people write between "<" and ">" themselves, like an address, is text. */
export const TAG_NAME = nameOf([...SHOWN_TAGS, ...HIDDEN_TAGS])

/** A tag of the shown kind, or a comment: "I <3 you" and "<lan.tran@company.vn>" hold none. */
export const HTML_TAG = new RegExp(`<(?:/?${nameOf(SHOWN_TAGS)}|!--|!doctype\\b|!\\[|\\?xml)[^<>]*>`, 'i')

const HIDDEN = new Set(HIDDEN_TAGS)
const HIDDEN_START = new RegExp(`<(${HIDDEN_TAGS.join('|')})(?=[\\s/>])[^<>]*>`, 'gi')

/** Where each hidden element ends for the last time: a start behind that is no element but text. */
export function endsOfHidden(html: string) {
  const lower = html.toLowerCase()
  const ends = new Map<string, number>()
  return (tag: string) => {
    if (!HIDDEN.has(tag)) return Number.POSITIVE_INFINITY
    if (!ends.has(tag))
      ends.set(tag, tag === 'embed' ? Number.POSITIVE_INFINITY : lower.lastIndexOf(`</${tag}`))
    return ends.get(tag)!
  }
}

/** The text without its hidden elements. One that never ends takes nothing along. */
export function withoutHidden(html: string): string {
  const lastEnd = endsOfHidden(html)
  let shown = ''
  let at = 0
  for (const start of html.matchAll(HIDDEN_START)) {
    const tag = start[1].toLowerCase()
    if (start.index < at || tag === 'embed' || lastEnd(tag) < start.index) continue
    const end = new RegExp(`</${tag}[^<>]*>?`, 'gi')
    end.lastIndex = start.index
    end.exec(html)
    shown += html.slice(at, start.index)
    at = end.lastIndex
  }
  return shown + html.slice(at)
}
