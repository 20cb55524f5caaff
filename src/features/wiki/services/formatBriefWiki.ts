import { HtmlHelper } from '@/foundation/helpers/HtmlHelper'

/** Replaces the first `<figure>` by a `<div>`. */
export const unwrapFigure = (html: string) => html.replace('<figure', '<div').replace('</figure>', '</div>')

const QUOTE = /<blockquote>([\s\S]*?)<\/blockquote>/g
const MEDIA = /<div class="media"><oembed url="(.*?)"><\/oembed><\/div>/g

const UNSAFE = /[\s"'<>`]/g
const encodeSign = (sign: string) => `%${sign.charCodeAt(0).toString(16).toUpperCase().padStart(2, '0')}`

// The `href` has no quotes, so a space or an angle bracket in the URL would end it.
const linkTo = (_media: string, url: string) => {
  const address = url.replace(UNSAFE, encodeSign)
  return `<a href=${address}>${address}</a>`
}

/** Converts HTML from the wiki's editor to the HTML that the app's renderers support. */
export function formatBriefWiki<Text extends string | null | undefined>(text: Text): Text {
  if (!text) return text
  const blocks = unwrapFigure(text).replace(QUOTE, '<p>$1</p>')
  return HtmlHelper.convertEmbedToIframe(blocks).replace(MEDIA, linkTo) as Text
}
