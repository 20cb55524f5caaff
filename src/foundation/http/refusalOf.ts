import { isAxiosError } from 'axios'
import { AppError, AppErrorCode } from './AppError'

/**
 * The error record with which the back end refused a call of `apiClient`; nothing where it never came to an answer of
 * its own. Fails on an answer that says neither yes nor no.
 */
export function refusalOf(error: unknown): Record<string, any> | undefined {
  const isRedirect = error instanceof AppError && error.code === AppErrorCode.SSO
  return isAxiosError(error) || isRedirect ? undefined : JSON.parse((error as Error).message)
}
