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

/** Whether an address of the map service leads to a place. */
export function isMapLink(address: string) {
  if (MAP_SHORT_LINK_PREFIX && address.includes(MAP_SHORT_LINK_PREFIX)) return true
  const [latitude, longitude] = coordinatesIn(address) ?? []
  return !!Number(latitude) && !!Number(longitude)
}
