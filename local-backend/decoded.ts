/** Percent-decodes a text. Returns it unchanged if its encoding is invalid. */
export const decoded = (text: string) => {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}
