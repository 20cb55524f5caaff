import { useInfiniteQuery } from '@tanstack/react-query'
import { useCallback, useEffect, useMemo, useRef } from 'react'
import { type FeedItem, HOLDS_POSTS } from '@/features/feed'
import { shareRows, withoutRepeats } from '@/foundation/query/pagedList'
import { queryClient } from '@/foundation/query/queryClient'
import type { GroupRecord } from '../model/GroupRecord'
import { unlessFailed } from '../services/failedAnswers'
import { GroupServices } from '../services/GroupServices'
import { groupQueryKeys } from './groupQueryKeys'

const PAGE_SIZE = 10

/** The posts of a group, page by page, as soon as the group itself is there. */
export function useQueryGroupFeeds(groupId: string, group: GroupRecord | undefined, language: string) {
  const queryKey: readonly unknown[] = groupQueryKeys.detail(groupId)._ctx.feeds.queryKey
  const query = useInfiniteQuery({
    queryKey,
    meta: HOLDS_POSTS,
    enabled: !!group,
    initialPageParam: 0,
    queryFn: async ({ pageParam: offset }) => {
      const page = await GroupServices.getFeedsInGroup({ offset, groupId, limit: PAGE_SIZE }, language)
      return unlessFailed(page).listFeed
    },
    // Posts that could not be read are missing from their pages, so the pages count and not the posts.
    getNextPageParam: (last: FeedItem[], pages) => (last.length > 0 ? pages.length * PAGE_SIZE : undefined),
    structuralSharing: shareRows,
    refetchOnMount: 'always',
    retry: false,
  })
  const { data: list, refetch } = query

  // The language decides which text of a post is shown first.
  const loadedIn = useRef(language)
  useEffect(() => {
    if (loadedIn.current === language) return
    loadedIn.current = language
    if (group) void refetch()
  }, [language, group, refetch])

  const data = useMemo(() => withoutRepeats(list?.pages ?? []), [list])
  const reset = useCallback(
    () => queryClient.resetQueries({ queryKey: groupQueryKeys.detail(groupId)._ctx.feeds.queryKey }),
    [groupId],
  )
  const { fetchNextPage, isFetchingNextPage, hasNextPage, isRefetching, isLoading, isPending } = query
  const { isFetching, isError, isFetchNextPageError } = query
  return {
    data,
    fetchNextPage,
    refetch,
    isFetchingNextPage,
    hasNextPage,
    isRefetching,
    isLoading,
    isPending,
    isFetching,
    isError,
    isFetchNextPageError,
    reset,
  }
}
