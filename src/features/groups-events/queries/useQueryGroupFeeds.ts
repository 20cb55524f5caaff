import { useCallback, useEffect, useRef } from 'react'
import { type FeedItem, HOLDS_POSTS } from '@/features/feed'
import { queryClient } from '@/foundation/query/queryClient'
import { usePages } from '@/foundation/query/usePages'
import type { GroupRecord } from '../model/GroupRecord'
import { askGroups } from '../services/askGroups'
import { groupQueryKeys } from './groupQueryKeys'

const PAGE_SIZE = 10
const LOAD_MORE_DELAY_MS = 200

/** The posts of a group, page by page. Loading starts after the group itself has loaded. */
export function useQueryGroupFeeds(groupId: string, group: GroupRecord | undefined, language: string) {
  const query = usePages({
    queryKey: groupQueryKeys.detail(groupId)._ctx.feeds.queryKey,
    meta: HOLDS_POSTS,
    enabled: !!group,
    queryFn: async ({ pageParam: offset }) =>
      (await askGroups.getFeedsInGroup({ offset, groupId, limit: PAGE_SIZE }, language)).listFeed,
    // Pages omit malformed posts, so compute the offset from the number of pages, not of posts.
    getNextPageParam: (last: FeedItem[], pages) => (last.length > 0 ? pages.length * PAGE_SIZE : undefined),
    loadMoreDelay: LOAD_MORE_DELAY_MS,
    refetchOnMount: 'always',
    retry: false,
  })
  const { refetch } = query

  // Posts are formatted for one language when they load, so fetch them again after the language changes.
  const loadedIn = useRef(language)
  useEffect(() => {
    if (loadedIn.current === language) return
    loadedIn.current = language
    if (group) void refetch()
  }, [language, group, refetch])

  const reset = useCallback(
    () => queryClient.resetQueries({ queryKey: groupQueryKeys.detail(groupId)._ctx.feeds.queryKey }),
    [groupId],
  )
  return { ...query, data: query.data?.pages ?? [], reset }
}
