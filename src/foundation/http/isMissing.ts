/** The server has no such record, or not any more. */
export const isMissing = (error: any): boolean => error?.response?.status === 404
