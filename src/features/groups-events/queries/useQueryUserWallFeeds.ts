import { useInfiniteQuery } from '@tanstack/react-query'
import { CoreServices, type FeedItem } from '@/features/feed'
import type { ServerFeedPage } from '@/features/feed/api/serverRecords'
import { apiClient } from '@/foundation/http/apiClient'
import { groupQueryKeys } from './groupQueryKeys'

export type WallPage = {
  listFeed: FeedItem[]
  canPost: boolean
  /** Whether the reader is connected to the wall's owner. */
  isConnectedOwnWall: boolean
}

const PAGE_SIZE = 10
const NOTHING: WallPage = { listFeed: [], canPost: false, isConnectedOwnWall: false }

async function getFeedsInUserWall(groupId: string, offset: number, language: string): Promise<WallPage> {
  // Asked for no group, the server gives the posts of all: a person without a wall has none.
  if (!groupId) return NOTHING
  const { data: page } = await apiClient.get<Partial<ServerFeedPage>>(
    '/features/v2/social/feed/list-group-home',
    { params: { offset, groupId, limit: PAGE_SIZE } },
  )
  const { feeds, users, groups } = page
  if (!feeds || !users || !groups) return { ...NOTHING, canPost: page.canPost ?? false }
  const owner = users[groups[groupId]?.createdUserId ?? ''] as { isConnected?: boolean } | undefined
  return {
    ...CoreServices.formatFeedList(page as ServerFeedPage, language),
    isConnectedOwnWall: owner?.isConnected === true,
  }
}

/** The posts on a person's wall, page by page. A page that cannot be had is empty and ends the list. */
export const useQueryUserWallFeeds = (groupId: string, language: string) =>
  useInfiniteQuery({
    queryKey: groupQueryKeys.detail(groupId)._ctx.wallFeeds(PAGE_SIZE).queryKey as readonly unknown[],
    initialPageParam: 0,
    queryFn: ({ pageParam }) => getFeedsInUserWall(groupId, pageParam, language).catch(() => NOTHING),
    getNextPageParam: (last: WallPage, pages) =>
      last.listFeed.length === PAGE_SIZE ? pages.length * PAGE_SIZE : undefined,
  })
