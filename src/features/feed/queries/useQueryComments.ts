import { type InfiniteData, useInfiniteQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { shareRows, withoutRepeats } from '@/foundation/query/pagedList'
import type { FeedComment } from '../model/FeedComment'
import type { FeedItem } from '../model/FeedItem'
import { FAILED_COMMENTS, FeedServices } from '../services/FeedServices'
import { feedQueryKeys } from './feedQueryKeys'

export const COMMENT_LIMIT = 9

type CommentPages = InfiniteData<FeedComment[], number>

/** Stands in until the comments are there. */
export const INITIAL_INFINITE_COMMENT_DATA: CommentPages = { pages: [[]], pageParams: [0] }

export const nextCommentPage = (last: FeedComment[], pages: FeedComment[][]) =>
  last.length === 0 || last.at(-1)?.isLastComment ? undefined : pages.length

async function fetchComments(feedId: string, page: number) {
  const comments = await FeedServices.getCommentList({ feedId, page, size: COMMENT_LIMIT })
  // An empty page would end the list and take what is shown away.
  if (comments === FAILED_COMMENTS) throw new Error('No answer to the question for comments')
  return comments
}

const reversed = <T>(list: T[]) => [...list].reverse()

/** A post's comments, from the oldest loaded page to the newest. `feed` is the post, once it is known. */
export function useQueryComments(feedId: string, feed?: FeedItem) {
  const query = useInfiniteQuery({
    queryKey: feedQueryKeys.detail(feedId)._ctx.comments.queryKey as readonly unknown[],
    initialPageParam: 0,
    queryFn: ({ pageParam }) => fetchComments(feedId, pageParam),
    getNextPageParam: nextCommentPage,
    structuralSharing: shareRows,
    enabled: !!feed,
    refetchOnMount: 'always',
    // Fetching them again closes the replies that somebody is reading.
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
    retry: 1,
    gcTime: 0,
  })
  const { data: list, isLoading, isFetching, isError, hasNextPage, fetchNextPage, refetch } = query
  const data = useMemo<CommentPages>(
    () =>
      list
        ? { pages: reversed(withoutRepeats(list.pages)), pageParams: reversed(list.pageParams) }
        : INITIAL_INFINITE_COMMENT_DATA,
    [list],
  )
  return { data, isLoading, isFetching, isError, hasNextPage, fetchNextPage, refetch }
}
