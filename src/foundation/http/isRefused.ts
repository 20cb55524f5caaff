import { isAxiosError } from 'axios'
import { AppError } from './AppError'

/** Whether the server rejected the request. After any other error it may have carried out the request. */
export const isRefused = (error: unknown) =>
  error instanceof AppError || (isAxiosError(error) && Number(error.response?.status) < 500)
