import { useInfiniteQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import type { EventOverviewItem } from '@/features/feed'
import { shareRows } from '@/foundation/query/pagedList'
import { EventServices } from '../services/EventServices'
import { unlessFailed } from '../services/failedAnswers'
import { type EventDate, eventQueryKeys } from './eventQueryKeys'

/** Everything in the reader's calendar on one day. The server gives the day at once: there is no next page. */
export function useQueryPersonalEventByDate(date: EventDate) {
  const query = useInfiniteQuery({
    queryKey: eventQueryKeys.personalEventByDate(date).queryKey as readonly unknown[],
    initialPageParam: 0,
    queryFn: async ({ pageParam: skip }) =>
      unlessFailed(await EventServices.getPersonalEventList({ date, skip })),
    getNextPageParam: (): number | undefined => undefined,
    structuralSharing: shareRows,
    retry: false,
  })
  const { data: list, hasNextPage, isLoading, isPending, isFetching, isError, fetchNextPage, refetch } = query
  const data = useMemo((): EventOverviewItem[] => list?.pages.flat() ?? [], [list])
  return { data, hasNextPage, isLoading, fetchNextPage, refetch, isPending, isFetching, isError }
}
