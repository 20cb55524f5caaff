const ENDINGS = /(xml|rtf|xlsx?|csv|pdf|docx?|pptx?|txt|png|jpe?g|webp)$/

/** Told by how the title or the address ends, with or without a dot. */
export const isDocument = (url: string, title?: string) =>
  ENDINGS.test(url) || (title !== undefined && ENDINGS.test(title))
