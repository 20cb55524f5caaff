import { useRef } from 'react'
import isEqual from 'react-fast-compare'
import { AppError } from '@/foundation/http/AppError'
import { isRefused } from '@/foundation/http/isRefused'
import type { TextKey } from '@/i18n/textKeys'

/**
 * Checks whether the server has received the same values after `since`, the time of the first attempt. If
 * only the response was lost, sending the values again would create a duplicate.
 */
export type FindArrived<Values, Answer> = (
  values: Values,
  since: number,
) => Promise<Answer | false | undefined>

/** An earlier attempt has arrived after all, but the form has changed since. The changes were not sent. */
export class EarlierArrived extends AppError {
  /** @param values The values that have arrived. */
  constructor(readonly values: unknown) {
    super('An earlier sending has arrived')
  }
}

/** The message for a failed attempt. */
export const txWhyNotSent = (error: unknown, txFailed: TextKey): TextKey =>
  error instanceof EarlierArrived ? 'general.arrivedWithoutChanges' : txFailed

/**
 * Returns the function that sends a form. After a lost response, and again before the next attempt, it checks
 * with `findArrived` whether the values have arrived, and if so does not send them again.
 */
export function useSendOnce<Values, Answer>(
  send: (values: Values) => Promise<Answer>,
  findArrived?: FindArrived<Values, Answer>,
  /** The values that the user has entered, without those that the form updates itself. */
  contentOf: (values: Values) => unknown = (values) => values,
) {
  /** Versions of the form that got no response, oldest first. `since` is the time of the first attempt. */
  const lost = useRef<{ values: Values; content: unknown; since: number }[]>([])
  const findLost = async (content: unknown) => {
    for (const version of lost.current) {
      const isChanged = !isEqual(version.content, content)
      let arrived: Answer | false | undefined
      try {
        arrived = await findArrived?.(version.values, version.since)
      } catch {
        // The lookup failed. Keep this version, because it may have arrived.
        continue
      }
      if (arrived || isChanged) lost.current = lost.current.filter((other) => other !== version)
      // The user reads this error, so sending again after it means that both versions are wanted.
      if (arrived && isChanged) throw new EarlierArrived(version.values)
      if (arrived) return arrived
    }
    return undefined
  }

  return async (values: Values): Promise<Answer> => {
    const content = contentOf(values)
    const earlier = await findLost(content)
    if (earlier) return earlier
    const since = Date.now()
    try {
      const answer = await send(values)
      // If the form stays open, the next lookup must not take these values for a lost attempt.
      lost.current = lost.current.filter((version) => !isEqual(version.content, content))
      return answer
    } catch (error) {
      if (isRefused(error)) throw error
      if (!lost.current.some((version) => isEqual(version.content, content))) {
        lost.current.push({ values, content, since })
      }
      const arrived = await findLost(content)
      if (arrived) return arrived
      throw error
    }
  }
}
