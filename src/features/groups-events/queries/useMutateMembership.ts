import { useIsMutating, useMutation } from '@tanstack/react-query'
import { type FeedItem, feedQueryKeys } from '@/features/feed'
import { isRefused } from '@/foundation/http/isRefused'
import { queryClient } from '@/foundation/query/queryClient'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { GroupMember, GroupRoleId } from '../model/GroupRecord'
import { GroupServices } from '../services/GroupServices'
import { roleInGroup } from '../services/roleInGroup'
import {
  changeMemberCount,
  groupQueryKeys,
  updateGroupMemberRole,
  updateGroupUserRole,
} from './groupQueryKeys'

/**
 * Refetches the user's groups, the news feed and the open posts of the group, whose screens stay mounted and
 * would keep the old data.
 */
export function invalidateMembership(groupId: string) {
  for (const { queryKey } of [groupQueryKeys.joinedGroups, feedQueryKeys.news]) {
    void queryClient.invalidateQueries({ queryKey })
  }
  void queryClient.invalidateQueries({
    queryKey: feedQueryKeys.detail._def,
    predicate: ({ state }) => (state.data as Partial<FeedItem> | undefined)?.group?.id === groupId,
  })
}

/** Updates the role in the cache at once and refetches the group for its number of members. */
function showRole(groupId: string, roleId: GroupRoleId) {
  const group = updateGroupUserRole(groupId, roleId)
  void queryClient.invalidateQueries({ queryKey: groupQueryKeys.detail(groupId).queryKey, exact: true })
  return group
}

const MEMBERSHIP = ['groupMembership']

/** Whether a request to join or leave the group is pending, also if it was sent before this screen opened. */
export const useIsMembershipChanging = (groupId: string) =>
  useIsMutating({ mutationKey: MEMBERSHIP, predicate: ({ state }) => state.variables === groupId }) > 0

type Change = (group: { groupId: string }) => Promise<boolean>

/**
 * After a failed request, checks the membership on the server: the response may have been lost, or another
 * person may have made the same change. If the membership is as requested, the mutation succeeds.
 */
const useMutateMembership = (change: Change, isMember: boolean, onDone: (groupId: string) => void) =>
  useMutation({
    mutationKey: MEMBERSHIP,
    mutationFn: async (groupId: string) => {
      if (await change({ groupId }).catch(() => false)) return
      const { roleId } = await GroupServices.getGroupDetail(groupId)
      if ((roleId !== 'ANONYMOUS') !== isMember) throw new Error('The group has refused')
    },
    onSuccess: (_, groupId) => {
      invalidateMembership(groupId)
      onDone(groupId)
    },
    onError: (_, groupId) => {
      showSnackBar({ txMessage: 'general.somethingWentWrong' })
      void queryClient.invalidateQueries({ queryKey: groupQueryKeys.detail(groupId).queryKey, exact: true })
    },
  })

/** Joins a group. `mutate` takes the group id. */
export const useMutateJoinGroup = () =>
  useMutateMembership(GroupServices.joinGroup, true, (groupId) => {
    const group = showRole(groupId, 'MEMBER')
    if (group) {
      showSnackBar({ txMessage: 'orvex.group.messageJoinGroup', tOptions: { groupName: group.name } })
    }
  })

/** Leaves a group. `mutate` takes the group id. */
export const useMutateLeaveGroup = () =>
  useMutateMembership(GroupServices.leaveGroup, false, (groupId) => showRole(groupId, 'ANONYMOUS'))

type Invited = { groupId: string } & Pick<GroupMember, 'userId' | 'displayName'>

/** Invites a person to a group and marks them as a member in the search results of the keyword. */
export const useMutateInviteUser = (keyword: string) =>
  useMutation({
    // The keyword may change before the response arrives, so remember the one of this request.
    onMutate: () => keyword,
    mutationFn: async ({ groupId, userId, displayName }: Invited) => {
      try {
        return await GroupServices.inviteUser({ groupId, userId })
      } catch (error) {
        // The server may have added the person although the response was lost.
        if (isRefused(error) || !(await roleInGroup(groupId, { userId, displayName }))) throw error
        return true
      }
    },
    onSuccess: (isDone, { groupId, userId }, foundBy) => {
      if (!isDone) return
      updateGroupMemberRole(groupId, foundBy, userId)
      changeMemberCount(groupId, 1)
    },
  })
