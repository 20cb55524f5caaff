const words = (text: string) => text.trim().split(/\s+/)

/** The content of these elements is never shown. */
export const HIDDEN_TAGS = words(`
  script style title template noscript head svg math object embed applet audio canvas textarea select button xmp
`)

const SHOWN_TAGS = words(`
  a abbr address article aside b bdo big blockquote body br caption center cite code col colgroup dd del dfn div dl dt
  em fieldset figcaption figure font footer form h1 h2 h3 h4 h5 h6 header hr html i iframe img input ins kbd legend li
  link main mark mention meta nav nobr oembed ol p picture pre q s samp section seemore small source span strike strong
  sub sup table tbody td tfoot th thead tr tt u ul var video wbr google-sheets-html-origin
`)
// Typed in angle brackets, these are words. As tags they have attributes.
const SELDOM_TAGS = ['label', 'time'].flatMap((tag) => [`${tag}(?=\\s+[a-z-]+=)`, `(?<=/)${tag}`])

// Word processors add tags with a prefix, such as <o:p>.
const nameOf = (tags: string[]) => `(?:${tags.join('|')}|(?:o|w|v|m|st1):[a-z]+)(?=[\\s/>])`

/** Matches the name of any known tag. Anything else in angle brackets, such as an email address, is text. */
export const TAG_NAME = nameOf([...SHOWN_TAGS, ...SELDOM_TAGS, ...HIDDEN_TAGS])

/** Matches a visible tag or a comment, but nothing in "I <3 you" or "<lan.tran@company.vn>". */
export const HTML_TAG = new RegExp(
  `<(?:/?${nameOf([...SHOWN_TAGS, ...SELDOM_TAGS])}|!--|!doctype\\b|!\\[|\\?xml)[^<>]*>`,
  'i',
)

const HIDDEN = new Set(HIDDEN_TAGS)
const HIDDEN_START = new RegExp(`<(${HIDDEN_TAGS.join('|')})(?=[\\s/>])[^<>]*>`, 'gi')

/** Finds the last closing tag of a hidden element. An opening tag after it is never closed and is text. */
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

function withoutComments(html: string) {
  const end = html.lastIndexOf('-->') + 3
  return end < 3 ? html : html.slice(0, end).replace(/<!--[\s\S]*?-->/g, '') + html.slice(end)
}

/**
 * Removes comments, and hidden elements with their content. What is never closed stays, because removing it
 * would remove the rest of the text.
 */
export function withoutHidden(source: string): string {
  const html = withoutComments(source)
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
