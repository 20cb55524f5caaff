/** The places of an event and the addresses of its online meetings, which come as one text. */
export function eventPlaces(location: unknown) {
  const entries = String(location ?? '')
    .split(';')
    .map((entry) => entry.trim())
    .filter(Boolean)
  const isOnline = (entry: string) => entry.includes('https://')
  return { rooms: entries.filter((entry) => !isOnline(entry)), links: entries.filter(isOnline) }
}
