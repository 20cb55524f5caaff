import { isAxiosError } from 'axios'
import { AppError } from './AppError'

/** The server has said no. After any other failure it may have done what it was asked for. */
export const isRefused = (error: unknown) =>
  error instanceof AppError || (isAxiosError(error) && Number(error.response?.status) < 500)
