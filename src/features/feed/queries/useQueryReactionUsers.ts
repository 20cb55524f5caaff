import { usePages } from '@/foundation/query/usePages'
import { askFeed } from '../services/askFeed'
import { feedQueryKeys } from './feedQueryKeys'

const PAGE_SIZE = 12

/** The users who reacted to a post or to one of its comments. `emojiId` is a reaction or "all". */
export const useQueryReactionUsers = (feedId: string, commentId: string | undefined, emojiId: string) =>
  usePages({
    queryKey: feedQueryKeys.listUsersReaction(feedId, commentId, emojiId).queryKey,
    queryFn: ({ pageParam: offset }) =>
      askFeed.getReactedUsers({ feedId, commentId, emojiId, offset, limit: PAGE_SIZE }),
    rowsIn: 'users',
    idOf: ({ domain }) => domain,
    getNextPageParam: (last, pages) => (last.hasMore ? pages.length * PAGE_SIZE : undefined),
    staleTime: 0,
    retry: false,
  })
