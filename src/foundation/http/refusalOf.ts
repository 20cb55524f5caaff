import { isAxiosError } from 'axios'
import { AppError, AppErrorCode } from './AppError'

/**
 * The error record from the body of a response that `apiClient` rejected. Undefined after an HTTP or network
 * error and after a redirect to the sign-in page. Throws if the response contained no error record.
 */
export function refusalOf(error: unknown): Record<string, any> | undefined {
  const isRedirect = error instanceof AppError && error.code === AppErrorCode.SSO
  return isAxiosError(error) || isRedirect ? undefined : JSON.parse((error as Error).message)
}
