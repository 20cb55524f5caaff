/** Splits the location text of an event into rooms and URLs of online meetings. */
export function eventPlaces(location: unknown) {
  const entries = String(location ?? '')
    .split(';')
    .map((entry) => entry.trim())
    .filter(Boolean)
  const isOnline = (entry: string) => entry.includes('https://')
  return { rooms: entries.filter((entry) => !isOnline(entry)), links: entries.filter(isOnline) }
}
