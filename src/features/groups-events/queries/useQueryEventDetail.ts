import { useQuery } from '@tanstack/react-query'
import { EventServices } from '../services/EventServices'
import { eventQueryKeys } from './eventQueryKeys'

/** An event, with its group's id or, without one, out of the reader's own calendar. */
export function useQueryEventDetail(eventId: string, groupId?: string) {
  const {
    data: known,
    error,
    isError: isFailed,
    isFetching,
    isLoading,
    isPending,
    refetch,
  } = useQuery({
    queryKey: eventQueryKeys.detail(eventId).queryKey,
    queryFn: async () => {
      const event = await (groupId
        ? EventServices.getGroupEventDetail(eventId, groupId)
        : EventServices.getPersonalEventDetail(eventId))
      if (!event) throw new Error('Event detail not found', { cause: event })
      return event
    },
    retry: false,
    refetchOnMount: 'always',
  })
  // What was known of an event outlives an answer that was lost, but not the event. While it is asked for again,
  // nobody knows yet.
  const data = error?.cause === null ? undefined : known
  const isError = isFailed && !data
  return {
    data,
    isError: isError && !isFetching,
    isFetching,
    isLoading,
    isPending: isPending || (isError && isFetching),
    refetch,
  }
}
