import { HOLDS_POSTS } from '@/features/feed'
import { usePages } from '@/foundation/query/usePages'
import { askGroups, type WallPage } from '../services/askGroups'
import { groupQueryKeys } from './groupQueryKeys'

const PAGE_SIZE = 10
const NOTHING: WallPage = { listFeed: [], canPost: false, isConnectedOwnWall: false }

/** The posts on a person's wall, page by page. */
export const useQueryUserWallFeeds = (groupId: string, language: string) =>
  usePages({
    queryKey: groupQueryKeys.detail(groupId)._ctx.wallFeeds(PAGE_SIZE).queryKey,
    meta: HOLDS_POSTS,
    // Without a group id the server returns the posts of all groups. A user without a wall has no posts.
    queryFn: async ({ pageParam: offset }) =>
      groupId ? askGroups.getFeedsInUserWall({ offset, groupId, limit: PAGE_SIZE }, language) : NOTHING,
    rowsIn: 'listFeed',
    getNextPageParam: (last, pages) => (last.received === PAGE_SIZE ? pages.length * PAGE_SIZE : undefined),
    retry: false,
  })
