import { queryClient } from '@/foundation/query/queryClient'
import { useRecord } from '@/foundation/query/useRecord'
import type { GroupRecord, GroupSection } from '../model/GroupRecord'
import { GroupServices } from '../services/GroupServices'
import { groupQueryKeys } from './groupQueryKeys'
import { renewWhatFollows } from './useMutateMembership'

/** What else is cached of the group is older than its detail now; what was asked for together with it is not. */
function renewLists(groupId: string, since: number) {
  const { queryKey } = groupQueryKeys.detail(groupId)
  void queryClient.invalidateQueries({
    queryKey,
    predicate: ({ queryKey: key, state }) =>
      key.length > queryKey.length && state.fetchStatus === 'idle' && state.dataUpdatedAt < since,
  })
}

/** Somebody else may have taken the reader in, or out. */
function compareMembership({ id, roleId }: GroupRecord) {
  const sections = queryClient.getQueryData<GroupSection[]>(groupQueryKeys.joinedGroups.queryKey)
  const isListed = sections?.some(({ data }) => data.some((group) => group.id === id))
  if (sections && isListed === (roleId === 'ANONYMOUS')) renewWhatFollows()
}

/** A group with the reader's part in it. Each new answer also renews the group's lists. */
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
