/**
 * A value as one segment of a path. Ids come from links too, so what would lead to another address is refused:
 * dots alone still climb when they are encoded, and nothing leaves the address of the whole list.
 */
export function inPath(value: string | number) {
  const text = String(value)
  if (text === '' || text === '.' || text === '..') throw new Error('Not a segment of a path')
  return encodeURIComponent(text)
}
