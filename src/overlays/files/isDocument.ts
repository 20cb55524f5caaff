const ENDINGS = /(xml|rtf|xlsx?|csv|pdf|docx?|pptx?|txt|png|jpe?g|webp)$/
export const DOCUMENT_ENDING = new RegExp(`\\.${ENDINGS.source}`, 'i')

/** The extension of a URL or title that may end with one without a dot, such as "?type=pdf". */
export function endingOf(text: string) {
  const [ending] = ENDINGS.exec(text) ?? []
  return ending && `.${ending}`
}

/** Checks whether the title or the URL ends with a known file extension, with or without a dot. */
export const isDocument = (url: string, title?: string) =>
  ENDINGS.test(url) || (title !== undefined && ENDINGS.test(title))
