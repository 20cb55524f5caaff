/**
 * Reads an object or list that the back end sends either as it is or as JSON text. Returns undefined for
 * invalid text.
 */
export function readJson<T extends object>(value: unknown): T | undefined {
  try {
    const read = typeof value === 'string' ? JSON.parse(value) : value
    return read && typeof read === 'object' ? read : undefined
  } catch {
    return undefined
  }
}

export const readJsonRecord = <T extends object>(value: unknown): T | undefined => {
  const read = readJson<T>(value)
  return Array.isArray(read) ? undefined : read
}

export const readJsonList = <T>(value: unknown): T[] => {
  const read = readJson(value)
  return Array.isArray(read) ? read : []
}
