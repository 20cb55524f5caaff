import { useQuery } from '@tanstack/react-query'
import type { EventOverviewItem } from '@/features/feed'
import { askGroups } from '../services/askGroups'
import { groupQueryKeys } from './groupQueryKeys'

function useEventList(
  groupId: string,
  language: string,
  kind: 'upcoming' | 'past',
  load: (groupId: string) => Promise<EventOverviewItem[]>,
) {
  const { data, isLoading, isError, refetch } = useQuery({
    queryKey: groupQueryKeys.detail(groupId)._ctx.events(language, kind).queryKey,
    queryFn: () => load(groupId),
    retry: false,
  })
  return { data, isLoading, isError, refetch }
}

/** The events of a group, before and after now. */
export const useQueryGroupEvent = (groupId: string, language: string) => ({
  upcoming: useEventList(groupId, language, 'upcoming', askGroups.getUpComingEvent),
  past: useEventList(groupId, language, 'past', askGroups.getPastEvent),
})
