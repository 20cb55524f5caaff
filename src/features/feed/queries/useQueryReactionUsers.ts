import { useInfiniteQuery } from '@tanstack/react-query'
import type { ReactedUserPage } from '../api/serverRecords'
import { FeedServices } from '../services/FeedServices'
import { feedQueryKeys } from './feedQueryKeys'

const PAGE_SIZE = 12

type ReactionUsers = { feedId: string; commentId?: string; emojiId: string; pageParam: number }

export const fetchReactionUsers = ({ feedId, commentId, emojiId, pageParam }: ReactionUsers) =>
  commentId
    ? FeedServices.getCommentReactions(feedId, commentId, emojiId, pageParam, PAGE_SIZE)
    : FeedServices.getFeedReactedUsers(feedId, emojiId, pageParam, PAGE_SIZE)

/** Who reacted to a post or to one of its comments. `emojiId` is a reaction or "all". */
export const useQueryReactionUsers = (feedId: string, commentId: string | undefined, emojiId: string) =>
  useInfiniteQuery({
    queryKey: feedQueryKeys.listUsersReaction(feedId, commentId, emojiId).queryKey as readonly unknown[],
    initialPageParam: 0,
    queryFn: ({ pageParam }) => fetchReactionUsers({ feedId, commentId, emojiId, pageParam }),
    getNextPageParam: (last: ReactedUserPage, pages) => (last.hasMore ? pages.length * PAGE_SIZE : undefined),
    staleTime: 0,
  })
