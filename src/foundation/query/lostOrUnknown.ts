import type { UseQueryResult } from '@tanstack/react-query'

type State = Pick<UseQueryResult<unknown>, 'isPending' | 'isPaused' | 'isError' | 'isFetching'>

// Without a connection React Query pauses a request and resumes it later. Until then nothing is sent.

/** The first response is still loading. */
export const isUnknown = ({ isPending, isPaused }: State) => isPending && !isPaused

/** The last request failed, or the first one waits for the connection. */
export const isLost = ({ isPending, isPaused, isError, isFetching }: State) =>
  isPaused ? isPending || isError : isError && !isFetching
