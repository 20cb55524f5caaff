import { usePages } from '@/foundation/query/usePages'
import { askEvents } from '../services/EventServices'
import { type EventDate, eventQueryKeys } from './eventQueryKeys'

/** The events in the user's calendar on one day. The server returns all at once, so there is no next page. */
export function useQueryPersonalEventByDate(date: EventDate) {
  const query = usePages({
    queryKey: eventQueryKeys.personalEventByDate(date).queryKey,
    queryFn: ({ pageParam: skip }) => askEvents.getPersonalEventList({ date, skip }),
    getNextPageParam: () => undefined,
    retry: false,
  })
  return { ...query, data: query.rows }
}
