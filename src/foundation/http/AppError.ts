export const AppErrorCode = {
  /** The answer was redirected to the single sign-on page. */
  SSO: 'SSO',
} as const

/** A failure that the HTTP layer finds itself, in an answer that arrived. */
export class AppError extends Error {
  constructor(
    message: string,
    readonly code?: (typeof AppErrorCode)[keyof typeof AppErrorCode],
  ) {
    super(message)
    this.name = 'AppError'
  }
}
