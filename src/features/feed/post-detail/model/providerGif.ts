import { getDomainByUrl } from '@/foundation/helpers/plainText'
import { buildConstants } from '@/platform/build-constants'

/** The GIF provider's own name for what lies at this address; nothing for anybody else's picture. */
export function providerGifId(path: string): string | undefined {
  const host = getDomainByUrl(path)
  if (!host || !(buildConstants.GIF_MEDIA_HOSTS ?? '').split(',').includes(host)) return undefined
  const [place] = path.slice(path.indexOf(host) + host.length).split(/[?#]/)
  return place.includes('.gif') ? path.split('/').at(-2) : undefined
}
