import { useMutation } from '@tanstack/react-query'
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

/** The reader may be in or out by somebody else's hand, or the group gone. */
function sayRefused(groupId: string) {
  showSnackBar({ txMessage: 'general.somethingWentWrong' })
  void queryClient.invalidateQueries({ queryKey: groupQueryKeys.detail(groupId).queryKey, exact: true })
}

/** Makes the reader a member of a group, given its id. */
export const useMutateJoinGroup = () =>
  useMutation({
    mutationFn: (groupId: string) => GroupServices.joinGroup({ groupId }),
    onSuccess: (isDone, groupId) => {
      if (!isDone) return sayRefused(groupId)
      renewWhatFollows()
      const group = showRole(groupId, 'MEMBER')
      if (group) {
        showSnackBar({ txMessage: 'orvex.group.messageJoinGroup', tOptions: { groupName: group.name } })
      }
    },
    onError: (_, groupId) => sayRefused(groupId),
  })

/** Takes the reader out of a group, given its id. */
export const useMutateLeaveGroup = () =>
  useMutation({
    mutationFn: (groupId: string) => GroupServices.leaveGroup({ groupId }),
    onSuccess: (isDone, groupId) => {
      if (!isDone) return sayRefused(groupId)
      renewWhatFollows()
      showRole(groupId, 'ANONYMOUS')
    },
    onError: (_, groupId) => sayRefused(groupId),
  })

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
