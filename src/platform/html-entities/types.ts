export interface HtmlEntities {
  /** As in the text of a page: "&copy" counts without its semicolon, too. */
  decodeText(encoded: string): string
  /** As in an attribute, where "?a=1&copy=2" keeps its parameter. */
  decodeAttribute(encoded: string): string
  /** Only what ends with a semicolon. */
  decodeStrictly(encoded: string): string
}
