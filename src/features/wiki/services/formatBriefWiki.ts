import { HtmlHelper } from '@/foundation/helpers/HtmlHelper'

/** The first figure as a plain block. */
export const unwrapFigure = (html: string) => html.replace('<figure', '<div').replace('</figure>', '</div>')

const QUOTE = /<blockquote>([\s\S]*?)<\/blockquote>/g
const MEDIA = /<div class="media"><oembed url="(.*?)"><\/oembed><\/div>/g

const UNSAFE = /[\s"'<>`]/g
const encodeSign = (sign: string) => `%${sign.charCodeAt(0).toString(16).toUpperCase().padStart(2, '0')}`

// The address stands in the tag without quotes: a blank or a bracket would end it there.
const linkTo = (_media: string, url: string) => {
  const address = url.replace(UNSAFE, encodeSign)
  return `<a href=${address}>${address}</a>`
}

/** A page of the wiki's editor as the app's renderers take it. */
export function formatBriefWiki<Text extends string | null | undefined>(text: Text): Text {
  if (!text) return text
  const blocks = unwrapFigure(text).replace(QUOTE, '<p>$1</p>')
  return HtmlHelper.convertEmbedToIframe(blocks).replace(MEDIA, linkTo) as Text
}
