import { createQueryKeys } from '@/foundation/query/createQueryKeys'
import type { PagedList } from '@/foundation/query/pagedList'
import { queryClient } from '@/foundation/query/queryClient'
import type { GroupMember, GroupRecord, GroupRoleId } from '../model/GroupRecord'

export const groupQueryKeys = createQueryKeys('Group', {
  joinedGroups: null,
  detail: (groupId: string) => ({
    queryKey: [groupId],
    contextQueries: {
      feeds: null,
      wallFeeds: (limit: number) => [limit],
      externalUser: (keyword: string) => [keyword],
      events: (language: string, kind: 'upcoming' | 'past') => [language, kind],
    },
  }),
  postableGroups: null,
})

// The updaters below write the result of a user's action to the cache without a refetch. They change existing
// cache entries only.

/** Returns the updated group, or undefined if it is not cached. */
export const updateGroupUserRole = (groupId: string, roleId: GroupRoleId) =>
  queryClient.setQueryData<GroupRecord>(
    groupQueryKeys.detail(groupId).queryKey,
    (group) => group && { ...group, roleId },
  )

/** Changes the number of members on the group's page. A refetch would also reload all posts of the group. */
export const changeMemberCount = (groupId: string, difference: 1 | -1) =>
  void queryClient.setQueryData<GroupRecord>(
    groupQueryKeys.detail(groupId).queryKey,
    (group) => group && { ...group, totalMember: Math.max(0, (group.totalMember ?? 0) + difference) },
  )

/** Marks an invited person as a member in the cached search results of a keyword. */
export const updateGroupMemberRole = (groupId: string, keyword: string, userId: string) =>
  void queryClient.setQueryData<PagedList<GroupMember>>(
    groupQueryKeys.detail(groupId)._ctx.externalUser(keyword).queryKey,
    (list) => {
      const invited = list?.pages.flat().find((person) => person?.userId === userId)
      return (
        invited && {
          ...list!,
          pages: list!.pages.map((page) =>
            page.map((person) => (person === invited ? { ...person, roleId: 'MEMBER' as const } : person)),
          ),
        }
      )
    },
  )
