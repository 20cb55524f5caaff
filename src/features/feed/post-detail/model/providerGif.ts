import { getDomainByUrl } from '@/foundation/helpers/plainText'
import { buildConstants } from '@/platform/build-constants'

/** Returns the provider's id of a GIF, or undefined if the URL is not from the GIF provider. */
export function providerGifId(path: string): string | undefined {
  const host = getDomainByUrl(path)
  if (!host || !(buildConstants.GIF_MEDIA_HOSTS ?? '').split(/[\s,]+/).includes(host)) return undefined
  const [place] = path.slice(path.indexOf(host) + host.length).split(/[?#]/)
  return place.includes('.gif') ? path.split('/').at(-2) : undefined
}
