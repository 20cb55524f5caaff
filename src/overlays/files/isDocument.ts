const ENDINGS = /(xml|rtf|xlsx?|csv|pdf|docx?|pptx?|txt|png|jpe?g|webp)$/
export const DOCUMENT_ENDING = new RegExp(`\\.${ENDINGS.source}`, 'i')

/** Checks whether the title or the URL ends with a known file extension, with or without a dot. */
export const isDocument = (url: string, title?: string) =>
  ENDINGS.test(url) || (title !== undefined && ENDINGS.test(title))
