export interface HtmlEntities {
  /** Decodes text as a browser does between tags: "&copy" counts even without its semicolon. */
  decodeText(encoded: string): string
  /** Decodes text as a browser does in an attribute: "?a=1&copy=2" stays as it is. */
  decodeAttribute(encoded: string): string
  /** Decodes only entities that end with a semicolon. */
  decodeStrictly(encoded: string): string
}
