import { isAxiosError } from 'axios'

/** The person may not see it. */
export const isForbidden = (error: unknown) => isAxiosError(error) && error.response?.status === 403

/** Who can help, where the server names somebody. */
export const helperOf = (error: unknown) =>
  (isAxiosError<{ contactId?: string } | null>(error) && error.response?.data?.contactId) || null
