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

// The updaters below show what a person did without fetching again. None creates an entry that is not cached.

/** Gives the updated group, or nothing when it is not cached. */
export const updateGroupUserRole = (groupId: string, roleId: GroupRoleId) =>
  queryClient.setQueryData<GroupRecord>(
    groupQueryKeys.detail(groupId).queryKey,
    (group) => group && { ...group, roleId },
  )

/** Marks an invited person in the people found by a keyword. */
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
