import { HTML_TAG } from '@/foundation/helpers/htmlTags'
import { htmlEntities } from '@/platform/html-entities'

type Form = {
  /** Matches bold words at the start of a text. Groups: the words with their tags, and without. */
  headline: RegExp
  toText: (headline: string) => string
  breaks: RegExp
}

const EVERY_TAG = new RegExp(HTML_TAG, 'gi')

// The server sends bold text either as HTML or in its own markup with asterisks.
const FORMS: Form[] = [
  {
    headline: /^\s*(<b[^>]*>(.*?)<\/b>)/i,
    toText: (headline) => htmlEntities.decodeText(headline.replace(EVERY_TAG, ' ')),
    breaks: /^(?:<br\s*\/?>|\s)+/i,
  },
  {
    headline: /^\s*(\*B\*(.*?)\*\/B\*)/i,
    toText: (headline) => headline.replace(/\*\/?BR\*/gi, ' ').replaceAll('*', ''),
    breaks: /^(?:\*\/?BR\*|\s)+/i,
  },
]

/** Posts have no title, so bold words at the start of the text are used as the title. */
export function splitHeadline(text: string) {
  for (const { headline, toText, breaks } of FORMS) {
    const [, marked, words] = headline.exec(text) ?? []
    if (marked === undefined) continue
    const body = text.replace(marked, () => '').trim()
    return { subject: toText(words).trim(), body: body.replace(breaks, '') }
  }
  return { subject: '', body: text }
}
