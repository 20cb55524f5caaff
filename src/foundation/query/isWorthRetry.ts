import { isMissing } from '@/foundation/http/isMissing'

const MOST_RETRIES = 3

/** The server took the whole time that a request may last. */
const hasTimedOut = (error: any): boolean =>
  error?.code === 'ECONNABORTED' || Boolean(error?.cause && hasTimedOut(error.cause))

/**
 * Whether a question that has failed is asked once more before anybody hears of it. Who has waited a minute in vain is
 * told, and decides.
 */
export const isWorthRetry = (failures: number, error: unknown) =>
  failures < MOST_RETRIES && !isMissing(error) && !hasTimedOut(error)
