import { usePages } from '@/foundation/query/usePages'
import { askGroups } from '../services/askGroups'
import { groupQueryKeys } from './groupQueryKeys'

/** The server returns all events in one response, so there is no next page. */
function useEventList(groupId: string, language: string, kind: 'upcoming' | 'past') {
  const events = usePages({
    queryKey: groupQueryKeys.detail(groupId)._ctx.events(language, kind).queryKey,
    queryFn: () => (kind === 'past' ? askGroups.getPastEvent(groupId) : askGroups.getUpComingEvent(groupId)),
    getNextPageParam: () => undefined,
    retry: false,
  })
  return { ...events, data: events.rows }
}

/** The past and upcoming events of a group. */
export const useQueryGroupEvent = (groupId: string, language: string) => ({
  upcoming: useEventList(groupId, language, 'upcoming'),
  past: useEventList(groupId, language, 'past'),
})
