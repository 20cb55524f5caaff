import { buildConfig } from '@/foundation/config/buildConfig'
import { escapeRegExp } from './plainText'

const EMBED = new RegExp(
  `<oembed\\s(?:[^>]*\\s)?url="https://${escapeRegExp(buildConfig.youtubeHost)}/watch\\?v=([^"&]+)(?:&[^"]*)?"\\s*>(?:</oembed>)?`,
  'g',
)

export const HtmlHelper = {
  /** Replaces `<oembed>` elements of videos with iframe players. */
  convertEmbedToIframe: (html: string) =>
    html.replace(
      EMBED,
      (_, id: string) =>
        `<iframe src="https://${buildConfig.youtubeHost}/embed/${id}" ` +
        'style="align-self: center; border-radius: 4px;" frameborder="0" ' +
        'allow="accelerometer; autoplay; encrypted-media; gyroscope; picture-in-picture" allowfullscreen></iframe>',
    ),

  /** The page of a video whose iframe player cannot be shown. */
  videoPageOf(player: string) {
    const host = `https://${buildConfig.youtubeHost}`
    const [, id] = player.split(`${host}/embed/`)
    return id ? `${host}/watch?v=${id.replace('?', '&')}` : player
  },

  extractBoldWordsFromHtml: (html?: string | null): string[] =>
    Array.from((html ?? '').matchAll(/<b>(.+?)<\/b>/g), ([, words]) => words),
}
