import { isAxiosError } from 'axios'

/** The server denied access to the record. */
export const isForbidden = (error: unknown) => isAxiosError(error) && error.response?.status === 403

/** The id of the support contact in the error response, or null. */
export const supportContactOf = (error: unknown) =>
  (isAxiosError<{ contactId?: string } | null>(error) && error.response?.data?.contactId) || null
