import { useRecord } from '@/foundation/query/useRecord'
import { askEvents } from '../services/EventServices'
import { eventQueryKeys } from './eventQueryKeys'

/** Loads an event of a group or, without `groupId`, of the user's own calendar. */
export function useQueryEventDetail(eventId: string, groupId?: string) {
  const event = useRecord({
    queryKey: eventQueryKeys.detail(eventId).queryKey,
    queryFn: () =>
      groupId ? askEvents.getGroupEventDetail(eventId, groupId) : askEvents.getPersonalEventDetail(eventId),
    retry: false,
  })
  return { ...event, data: event.record, isPending: event.isWaiting }
}
