import { createQueryKeys } from '@lukemorales/query-key-factory'
import type { ReactionSummary } from '@/features/feed/model/reactions'
import { patchListedPost } from '@/features/feed/queries/pagedList'

export const groupQueryKeys = createQueryKeys('Group', {
  joinedGroups: null,
  detail: (groupId: string) => ({
    queryKey: [groupId],
    contextQueries: {
      feeds: null,
      wallFeeds: (limit: number) => [limit],
      externalUser: (keyword: string) => [keyword],
      events: (language: string, kind: string) => [language, kind],
    },
  }),
  postableGroups: null,
})

const feedsKey = (groupId: string) => groupQueryKeys.detail(groupId)._ctx.feeds.queryKey

export const updateGroupFeedReaction = (
  groupId: string | undefined,
  feedId: string,
  totalReaction: ReactionSummary,
) => {
  if (groupId) patchListedPost(feedsKey(groupId), feedId, { totalReaction })
}

export const updatePinFeedsInGroup = ({
  feedId,
  groupId,
  isPin,
}: {
  feedId: string
  groupId: string
  isPin: boolean
}) => patchListedPost(feedsKey(groupId), feedId, { isPin })
