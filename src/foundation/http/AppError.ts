export const AppErrorCode = {
  /** The response was redirected to the single sign-on page. */
  SSO: 'SSO',
} as const

/** An error that the HTTP layer finds in a response with a successful status. */
export class AppError extends Error {
  constructor(
    message: string,
    readonly code?: (typeof AppErrorCode)[keyof typeof AppErrorCode],
  ) {
    super(message)
    this.name = 'AppError'
  }
}
