/** No operation throws, so that reporting an error never causes another one. */
export interface CrashReporter {
  recordError(error: unknown): void
  /** Adds a line that is sent with the next recorded error. */
  log(text: string): void
  setUserId(id: string): void
  setAttributes(attributes: Record<string, string>): void
}
