import { useQuery } from '@tanstack/react-query'
import { queryClient } from '@/foundation/query/queryClient'
import { GroupServices } from '../services/GroupServices'
import { groupQueryKeys } from './groupQueryKeys'

/** What else is cached of the group is older than its detail now; what was asked for together with it is not. */
function renewLists(groupId: string, since: number) {
  const { queryKey } = groupQueryKeys.detail(groupId)
  void queryClient.invalidateQueries({
    queryKey,
    predicate: ({ queryKey: key, state }) =>
      key.length > queryKey.length && state.fetchStatus === 'idle' && state.dataUpdatedAt < since,
  })
}

/** A group with the reader's part in it. Each new answer also renews the group's lists. */
export const useQueryGroupDetail = (groupId: string) =>
  useQuery({
    queryKey: groupQueryKeys.detail(groupId).queryKey,
    queryFn: async () => {
      const startedAt = Date.now()
      const group = await GroupServices.getGroupDetail(groupId)
      renewLists(groupId, startedAt)
      return group
    },
    retry: false,
  })
