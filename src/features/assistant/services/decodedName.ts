/** Phones send a file's name encoded, and so it is stored. One with a stray "%" stays as it came. */
export const decodedName = (name: string) => {
  try {
    return decodeURIComponent(name)
  } catch {
    return name
  }
}
