import { buildConstants } from '@/platform/build-constants'

const { MAP_SHORT_LINK_PREFIX } = buildConstants

const NUMBER = '(-?[\\d.]+)'
const MARKED = new RegExp(`!3d${NUMBER}!4d${NUMBER}`)

function coordinatesIn(address: string) {
  const marked = address.lastIndexOf('!3d')
  if (marked >= 0) return MARKED.exec(address.slice(marked))?.slice(1)
  const view = address.indexOf('@')
  return view < 0 ? undefined : address.slice(view + 1, address.lastIndexOf('z')).split(',')
}

/** Whether a URL points to a place on a map: a short link of the map service, or a URL with coordinates. */
export function isMapLink(address: string) {
  if (MAP_SHORT_LINK_PREFIX && address.includes(MAP_SHORT_LINK_PREFIX)) return true
  const [latitude, longitude] = coordinatesIn(address) ?? []
  return !!Number(latitude) && !!Number(longitude)
}
