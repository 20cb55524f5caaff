import { useInfiniteQuery } from '@tanstack/react-query'
import { HOLDS_POSTS } from '@/features/feed'
import { GroupServices, type WallPage } from '../services/GroupServices'
import { groupQueryKeys } from './groupQueryKeys'

const PAGE_SIZE = 10
const NOTHING: WallPage = { listFeed: [], canPost: false, isConnectedOwnWall: false }

/** The posts on a person's wall, page by page. */
export const useQueryUserWallFeeds = (groupId: string, language: string) =>
  useInfiniteQuery({
    queryKey: groupQueryKeys.detail(groupId)._ctx.wallFeeds(PAGE_SIZE).queryKey as readonly unknown[],
    meta: HOLDS_POSTS,
    initialPageParam: 0,
    queryFn: async ({ pageParam: offset }) => {
      // Asked for no group, the server gives the posts of all: a person without a wall has none.
      if (!groupId) return NOTHING
      const page = await GroupServices.getFeedsInUserWall({ offset, groupId, limit: PAGE_SIZE }, language)
      // The pages that were there before stay.
      if (page.isFailed) throw new Error('Could not be had')
      return page
    },
    retry: false,
    getNextPageParam: (last: WallPage, pages) =>
      last.received === PAGE_SIZE ? pages.length * PAGE_SIZE : undefined,
  })
