import { useIsMutating, useMutation } from '@tanstack/react-query'
import { feedQueryKeys } from '@/features/feed'
import { queryClient } from '@/foundation/query/queryClient'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { GroupRoleId } from '../model/GroupRecord'
import { GroupServices } from '../services/GroupServices'
import { groupQueryKeys, updateGroupMemberRole, updateGroupUserRole } from './groupQueryKeys'

/** The reader's groups and the news from them stay mounted and would never learn of it. */
export function renewWhatFollows() {
  for (const { queryKey } of [groupQueryKeys.joinedGroups, feedQueryKeys.news]) {
    void queryClient.invalidateQueries({ queryKey })
  }
}

/** The reader's part shows at once; how many members there are is the server's to tell. */
function showRole(groupId: string, roleId: GroupRoleId) {
  const group = updateGroupUserRole(groupId, roleId)
  void queryClient.invalidateQueries({ queryKey: groupQueryKeys.detail(groupId).queryKey, exact: true })
  return group
}

const MEMBERSHIP = ['groupMembership']

/** Whether the reader's way in or out is on its way, also for a page that was opened since. */
export const useIsMembershipChanging = (groupId: string) =>
  useIsMutating({ mutationKey: MEMBERSHIP, predicate: ({ state }) => state.variables === groupId }) > 0

type Change = (group: { groupId: string }) => Promise<boolean>

/** Only the answer may have been lost, or somebody else was faster: the group then tells that it is as wanted. */
const useMutateMembership = (change: Change, isMember: boolean, onDone: (groupId: string) => void) =>
  useMutation({
    mutationKey: MEMBERSHIP,
    mutationFn: async (groupId: string) => {
      if (await change({ groupId }).catch(() => false)) return
      const { roleId } = await GroupServices.getGroupDetail(groupId)
      if ((roleId !== 'ANONYMOUS') !== isMember) throw new Error('The group has refused')
    },
    onSuccess: (_, groupId) => {
      renewWhatFollows()
      onDone(groupId)
    },
    onError: (_, groupId) => {
      showSnackBar({ txMessage: 'general.somethingWentWrong' })
      void queryClient.invalidateQueries({ queryKey: groupQueryKeys.detail(groupId).queryKey, exact: true })
    },
  })

/** Makes the reader a member of a group, given its id. */
export const useMutateJoinGroup = () =>
  useMutateMembership(GroupServices.joinGroup, true, (groupId) => {
    const group = showRole(groupId, 'MEMBER')
    if (group) {
      showSnackBar({ txMessage: 'orvex.group.messageJoinGroup', tOptions: { groupName: group.name } })
    }
  })

/** Takes the reader out of a group, given its id. */
export const useMutateLeaveGroup = () =>
  useMutateMembership(GroupServices.leaveGroup, false, (groupId) => showRole(groupId, 'ANONYMOUS'))

/** Takes somebody into a group, who was found there by the keyword. */
export const useMutateInviteUser = (keyword: string) =>
  useMutation({
    // Another keyword may be looked for before the answer is there.
    onMutate: () => keyword,
    mutationFn: (invitation: { groupId: string; userId: string }) => GroupServices.inviteUser(invitation),
    onSuccess: (isDone, { groupId, userId }, foundBy) => {
      if (isDone) updateGroupMemberRole(groupId, foundBy, userId)
    },
  })
