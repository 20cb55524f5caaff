import { isMissing } from '@/foundation/http/isMissing'

const MOST_RETRIES = 3

/** Whether the request reached the client's timeout. Android reports a network error with the text "timeout". */
const hasTimedOut = (error: any): boolean =>
  error?.code === 'ECONNABORTED' ||
  error?.request?.responseText === 'timeout' ||
  Boolean(error?.cause && hasTimedOut(error.cause))

/**
 * Whether to repeat a failed request before the error is shown. A request that timed out has already taken a
 * minute, so the error shows at once and the user decides.
 */
export const isWorthRetry = (failures: number, error: unknown) =>
  failures < MOST_RETRIES && !isMissing(error) && !hasTimedOut(error)
