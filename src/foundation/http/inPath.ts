/**
 * Encodes a value as one segment of a request path. The value may come from an untrusted link: an empty or
 * dotted segment would send the request, with the user's token, to another endpoint.
 */
export function inPath(value: string | number): string {
  const segment = String(value ?? '')
  if (['', '.', '..'].includes(segment)) throw new Error(`"${segment}" cannot stand in a path`)
  return encodeURIComponent(segment)
}
