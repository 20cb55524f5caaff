import { useQuery } from '@tanstack/react-query'
import type { GroupSection } from '../model/GroupRecord'
import { unlessFailed } from '../services/failedAnswers'
import { GroupServices } from '../services/GroupServices'
import { groupQueryKeys } from './groupQueryKeys'

const NOTHING: GroupSection[] = []

/** The groups the reader belongs to, in three sections. */
export function useQueryJoinedGroups() {
  const { data, isFetching, isLoading, isError, refetch } = useQuery({
    queryKey: groupQueryKeys.joinedGroups.queryKey,
    queryFn: async () => unlessFailed(await GroupServices.getJoinedGroups()),
    retry: false,
  })
  return { data: data ?? NOTHING, isFetching, isLoading, isError, refetch }
}
