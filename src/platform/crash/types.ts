/** No operation throws: reporting never changes what it reports on. */
export interface CrashReporter {
  recordError(error: unknown): void
  /** A line that travels with the next recorded error. */
  log(text: string): void
  setUserId(id: string): void
  setAttributes(attributes: Record<string, string>): void
}
