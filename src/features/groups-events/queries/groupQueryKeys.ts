import { createQueryKeys } from '@lukemorales/query-key-factory'

export const groupQueryKeys = createQueryKeys('Group', {
  joinedGroups: null,
  detail: (groupId: string) => ({
    queryKey: [groupId],
    contextQueries: {
      feeds: null,
      wallFeeds: (limit: number) => [limit],
      externalUser: (keyword: string) => [keyword],
      events: (argument: unknown, period: string) => [argument, period],
    },
  }),
  postableGroups: null,
})
