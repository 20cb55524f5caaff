import { HTML_TAG } from '@/foundation/helpers/htmlTags'

const ANCHOR_OR_TAG = new RegExp(`(<a\\b[^<>]*>(?:(?!<a\\b)[\\s\\S])*?</a>|${HTML_TAG.source})`, 'i')
/** Characters that continue a hashtag: letters, marks, digits and "_" of any script. */
const GOES_ON = /^[\p{L}\p{M}\p{N}_]/u

/**
 * Converts the listed hashtags of an HTML text to links, except a hashtag that first occurs inside a word.
 * Tags and existing links stay unchanged, because a URL may contain a hashtag too.
 */
export function linkHashtags(html: string, hashtags: string[] = []): string {
  const listed = [...new Set(hashtags)].filter(Boolean).sort((a, b) => a.length - b.length)
  if (!listed.some((hashtag) => html.includes(hashtag))) return html

  const textsOf = (whole: string) => whole.split(ANCHOR_OR_TAG) // every second piece is a tag or a link
  const texts = textsOf(html).filter((_, index) => index % 2 === 0)
  const isInsideWord = (hashtag: string) => {
    const first = texts.find((text) => text.includes(hashtag))
    return !!first && /[a-z\d]/i.test(first.charAt(first.indexOf(hashtag) - 1))
  }

  return listed.reduce((linked, hashtag) => {
    if (isInsideWord(hashtag)) return linked
    const anchor = ` <a href="${hashtag}" style="text-decoration: none;">${hashtag}</a>`
    const link = (found: string, offset: number, text: string) =>
      GOES_ON.test(text.slice(offset + found.length)) ? found : anchor
    return textsOf(linked)
      .map((piece, index) => (index % 2 ? piece : piece.replaceAll(hashtag, link)))
      .join('')
  }, html)
}
