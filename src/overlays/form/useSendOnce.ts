import { useRef } from 'react'
import { isRefused } from '@/foundation/http/isRefused'

/**
 * Looks whether the server has taken the same since then: only its answer may have been lost, and sent once more it would
 * be there twice.
 */
export type FindArrived<Values, Answer> = (
  values: Values,
  since: number,
) => Promise<Answer | false | undefined>

/** Sends what a form holds; after a lost answer, also at the next try, only when it has not arrived. */
export function useSendOnce<Values, Answer>(
  send: (values: Values) => Promise<Answer>,
  findArrived?: FindArrived<Values, Answer>,
) {
  /** When it was first sent without an answer. */
  const lostAt = useRef(0)
  return async (values: Values): Promise<Answer> => {
    const findLost = async () =>
      lostAt.current ? findArrived?.(values, lostAt.current).catch(() => undefined) : undefined
    const earlier = await findLost()
    if (earlier) return earlier
    const sentAt = Date.now()
    try {
      return await send(values)
    } catch (error) {
      if (isRefused(error)) throw error
      lostAt.current ||= sentAt
      const arrived = await findLost()
      if (arrived) return arrived
      throw error
    }
  }
}
