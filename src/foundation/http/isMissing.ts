/** For functions that ask for a record: the server answered that there is none, or not any more. */
export class GoneError extends Error {}

/** The server has no such record, or not any more. Anything else was only lost on the way. */
export const isMissing = (error: any): boolean =>
  error instanceof GoneError || error?.response?.status === 404
