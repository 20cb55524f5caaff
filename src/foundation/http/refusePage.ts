import { AppError } from './AppError'

/** Throws if the body is a page, for example for sign-in or maintenance. Its status can be a success. */
export function refusePage(body: unknown) {
  if (typeof body === 'string' && body.trimStart().startsWith('<')) throw new AppError('')
}
