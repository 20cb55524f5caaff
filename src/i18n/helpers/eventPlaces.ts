import { URL_SOURCE } from '@/foundation/helpers/RegexHelper'

/** Splits the location text of an event into rooms and URLs of online meetings. */
export function eventPlaces(location: unknown) {
  const entries = String(location ?? '')
    .split(';')
    .map((entry) => entry.trim())
    .filter(Boolean)
  const isOnline = (entry: string) => entry.includes('https://')
  return { rooms: entries.filter((entry) => !isOnline(entry)), links: entries.filter(isOnline) }
}

const URL_IN_PLACE = new RegExp(URL_SOURCE, 'i')

/** The URL in a place such as "Online: https://teams.example/1 (code 5)". Without a URL, the place itself. */
export const linkOfPlace = (place: string) => URL_IN_PLACE.exec(place)?.[0] ?? place
