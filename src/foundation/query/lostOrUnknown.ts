import type { UseQueryResult } from '@tanstack/react-query'

type State = Pick<UseQueryResult<unknown>, 'isPending' | 'isPaused' | 'isError' | 'isFetching'>

// A question without a connection is paused: it goes on by itself, but until then nobody is asked.

/** The first answer is on its way. */
export const isUnknown = ({ isPending, isPaused }: State) => isPending && !isPaused

/** The last question has no answer, or waits for the connection. */
export const isLost = ({ isPending, isPaused, isError, isFetching }: State) =>
  isPaused ? isPending || isError : isError && !isFetching
