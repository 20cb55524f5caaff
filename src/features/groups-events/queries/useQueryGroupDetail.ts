import { queryClient } from '@/foundation/query/queryClient'
import { useRecord } from '@/foundation/query/useRecord'
import type { GroupRecord, GroupSection } from '../model/GroupRecord'
import { GroupServices } from '../services/GroupServices'
import { groupQueryKeys } from './groupQueryKeys'
import { invalidateMembership } from './useMutateMembership'

/** Invalidates the cached lists of the group that are older than its detail, except those being fetched. */
function renewLists(groupId: string, since: number) {
  const { queryKey } = groupQueryKeys.detail(groupId)
  void queryClient.invalidateQueries({
    queryKey,
    predicate: ({ queryKey: key, state }) =>
      key.length > queryKey.length && state.fetchStatus === 'idle' && state.dataUpdatedAt < since,
  })
}

/** Refetches the user's groups if another person has added the user to this group or removed them. */
function compareMembership({ id, roleId }: GroupRecord) {
  const sections = queryClient.getQueryData<GroupSection[]>(groupQueryKeys.joinedGroups.queryKey)
  const isListed = sections?.some(({ data }) => data.some((group) => group.id === id))
  if (sections && isListed === (roleId === 'ANONYMOUS')) invalidateMembership(id)
}

/** Loads a group with the user's role. Each response also invalidates the group's older lists. */
export function useQueryGroupDetail(groupId: string) {
  const group = useRecord({
    queryKey: groupQueryKeys.detail(groupId).queryKey,
    queryFn: async () => {
      const startedAt = Date.now()
      const answer = await GroupServices.getGroupDetail(groupId)
      renewLists(groupId, startedAt)
      compareMembership(answer)
      return answer
    },
    refetchOnMount: true,
    retry: false,
  })
  return { ...group, data: group.record }
}
