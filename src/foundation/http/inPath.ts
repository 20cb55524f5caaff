/**
 * A value as one segment of a request's path, for calls written by hand as for declared ones. It may come from a link
 * that anybody sent: an empty or dotted segment would move the call, with the person's token, to another address.
 */
export function inPath(value: string | number): string {
  const segment = String(value ?? '')
  if (['', '.', '..'].includes(segment)) throw new Error(`"${segment}" cannot stand in a path`)
  return encodeURIComponent(segment)
}
