/** Percent-decoded; a text that is not well encoded stays as it is. */
export const decoded = (text: string) => {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}
