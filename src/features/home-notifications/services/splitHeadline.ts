import { HTML_TAG } from '@/foundation/helpers/htmlTags'
import { htmlEntities } from '@/platform/html-entities'

type Form = {
  /** What a text begins with when its first words are its headline; the words are in between. */
  headline: RegExp
  toText: (headline: string) => string
  breaks: RegExp
}

const EVERY_TAG = new RegExp(HTML_TAG, 'gi')

// The back end knows bold text as HTML and in its own star markup.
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

/** A post has no title of its own: the bold words that it begins with serve as one. */
export function splitHeadline(text: string) {
  for (const { headline, toText, breaks } of FORMS) {
    const [, marked, words] = headline.exec(text) ?? []
    if (marked === undefined) continue
    const body = text.replace(marked, () => '').trim()
    return { subject: toText(words).trim(), body: body.replace(breaks, '') }
  }
  return { subject: '', body: text }
}
