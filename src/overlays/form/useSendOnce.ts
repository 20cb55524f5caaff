import { useRef } from 'react'
import isEqual from 'react-fast-compare'
import { AppError } from '@/foundation/http/AppError'
import { isRefused } from '@/foundation/http/isRefused'
import type { TextKey } from '@/i18n/textKeys'

/**
 * Looks whether the server has taken the same since then: only its answer may have been lost, and sent once more it would
 * be there twice.
 */
export type FindArrived<Values, Answer> = (
  values: Values,
  since: number,
) => Promise<Answer | false | undefined>

/** What was sent earlier has arrived after all, and the form has been changed since: nothing more was sent. */
export class EarlierArrived extends AppError {}

/** Why something could not be sent. */
export const txWhyNotSent = (error: unknown, txFailed: TextKey): TextKey =>
  error instanceof EarlierArrived ? 'general.arrivedWithoutChanges' : txFailed

/** Sends what a form holds; after a lost answer, also at the next try, only when it has not arrived. */
export function useSendOnce<Values, Answer>(
  send: (values: Values) => Promise<Answer>,
  findArrived?: FindArrived<Values, Answer>,
  /** What the person has put into the form, without what it refills itself. */
  contentOf: (values: Values) => unknown = (values) => values,
) {
  /** Each version that got no answer, the oldest first, and when it was first sent. */
  const lost = useRef<{ values: Values; content: unknown; since: number }[]>([])
  const findLost = async (content: unknown) => {
    for (const version of lost.current) {
      const isChanged = !isEqual(version.content, content)
      let arrived: Answer | false | undefined
      try {
        arrived = await findArrived?.(version.values, version.since)
      } catch {
        // The look-up failed: this version may have arrived all the same.
        continue
      }
      if (arrived || isChanged) lost.current = lost.current.filter((other) => other !== version)
      // Whoever then sends again has read this, and wants both.
      if (arrived && isChanged) throw new EarlierArrived('An earlier sending has arrived')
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
      return await send(values)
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
