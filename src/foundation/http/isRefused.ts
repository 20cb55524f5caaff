import { isAxiosError } from 'axios'
import { AppError } from './AppError'

/**
 * Whether the server rejected the request. After any other error it may have carried out the request, also
 * after an `AppError` without a message: the response was successful, but its body could not be read.
 */
export const isRefused = (error: unknown) =>
  (error instanceof AppError && error.message !== '') ||
  (isAxiosError(error) && Number(error.response?.status) < 500)
