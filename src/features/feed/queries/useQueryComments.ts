import { type InfiniteData, useInfiniteQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { isWorthRetry } from '@/foundation/query/isWorthRetry'
import { shareRows, withoutRepeats } from '@/foundation/query/pagedList'
import { type FeedComment, isDeleted } from '../model/FeedComment'
import type { FeedItem } from '../model/FeedItem'
import { feedQueryKeys } from './feedQueryKeys'
import { fetchCommentPage } from './fetchCommentPage'

export const COMMENT_LIMIT = 9

type CommentPages = InfiniteData<FeedComment[], number>

/** The data until the comments have loaded. */
export const INITIAL_INFINITE_COMMENT_DATA: CommentPages = { pages: [[]], pageParams: [0] }

export const nextCommentPage = (last: FeedComment[], pages: FeedComment[][]) =>
  last.length === 0 || last.at(-1)?.isLastComment ? undefined : pages.length

const reversed = <T>(list: T[]) => [...list].reverse()

const toShown = (pages: FeedComment[][]) =>
  reversed(withoutRepeats(pages)).map((page) => page.filter((comment) => !isDeleted(comment)))

/**
 * The comments of a post, from the oldest loaded page to the newest. `feed` is undefined until the post has
 * loaded.
 */
export function useQueryComments(feedId: string, feed?: FeedItem) {
  const query = useInfiniteQuery({
    queryKey: feedQueryKeys.detail(feedId)._ctx.comments.queryKey as readonly unknown[],
    initialPageParam: 0,
    queryFn: ({ pageParam }) => fetchCommentPage({ feedId, page: pageParam, size: COMMENT_LIMIT }),
    getNextPageParam: nextCommentPage,
    structuralSharing: shareRows,
    enabled: !!feed,
    refetchOnMount: 'always',
    // Loading the comments again would close the replies that the user is reading.
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
    retry: (failures, error) => failures < 1 && isWorthRetry(failures, error),
    gcTime: 0,
  })
  const { data: list, isLoading, isFetching, isError, hasNextPage, fetchNextPage, refetch } = query
  const data = useMemo<CommentPages>(
    () =>
      list
        ? { pages: toShown(list.pages), pageParams: reversed(list.pageParams) }
        : INITIAL_INFINITE_COMMENT_DATA,
    [list],
  )
  return { data, isLoading, isFetching, isError, hasNextPage, fetchNextPage, refetch }
}
