import { useQuery } from '@tanstack/react-query'
import { EventServices } from '../services/EventServices'
import { eventQueryKeys } from './eventQueryKeys'

/** An event, with its group's id or, without one, out of the reader's own calendar. */
export function useQueryEventDetail(eventId: string, groupId?: string) {
  const { data, isError, isFetching, isLoading, isPending, refetch } = useQuery({
    queryKey: eventQueryKeys.detail(eventId).queryKey,
    queryFn: async () => {
      const event = await (groupId
        ? EventServices.getGroupEventDetail(eventId, groupId)
        : EventServices.getPersonalEventDetail(eventId))
      if (!event) throw new Error('Event detail not found')
      return event
    },
    retry: false,
    refetchOnMount: 'always',
  })
  // A failed refetch says that the event may be gone: what was known of it is not shown any more. While it is asked
  // for again, nobody knows yet.
  return {
    data: isError ? undefined : data,
    isError: isError && !isFetching,
    isLoading,
    isPending: isPending || (isError && isFetching),
    refetch,
  }
}
