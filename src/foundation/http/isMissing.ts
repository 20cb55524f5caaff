/** Thrown by functions that load a record if the server reports that the record does not exist. */
export class GoneError extends Error {}

/** Whether the server reported that the record does not exist. Other errors say nothing about the record. */
export const isMissing = (error: any): boolean =>
  error instanceof GoneError || error?.response?.status === 404
