import { useInfiniteQuery } from '@tanstack/react-query'
import { useCallback, useMemo } from 'react'
import { queryClient } from '@/foundation/query/queryClient'
import type { HashtagEntry } from '../model/GroupRecord'
import { type HashtagPage, unlessFailed } from '../services/failedAnswers'
import { GroupServices } from '../services/GroupServices'
import { groupQueryKeys } from './groupQueryKeys'

const byUse = (a: HashtagEntry, b: HashtagEntry) =>
  b.numberOfReactions - a.numberOfReactions || b.numberOfPosts - a.numberOfPosts

const countRows = (pages: HashtagPage[]) => pages.reduce((count, { data }) => count + data.length, 0)

/** The topics of a group's posts, those with the most reactions first. They are gone when their page closes. */
export function useGroupHashtags(groupId: string) {
  const queryKey = useMemo(() => [...groupQueryKeys.detail(groupId).queryKey, 'hashtags'], [groupId])
  const query = useInfiniteQuery({
    queryKey,
    initialPageParam: 1,
    queryFn: async ({ pageParam: pageIndex }) =>
      unlessFailed(await GroupServices.getHastagList({ groupId, pageIndex })),
    getNextPageParam: (last, pages) =>
      last.data.length === 0 || countRows(pages) === last.total ? undefined : pages.length + 1,
    gcTime: 0,
    retry: false,
  })
  const data = useMemo(() => query.data?.pages.flatMap((page) => page.data).sort(byUse) ?? [], [query.data])
  /** Begins again with the first page. */
  const restart = useCallback(() => void queryClient.resetQueries({ queryKey }), [queryKey])
  const { isPending, isFetching, isError, isFetchNextPageError, hasNextPage, fetchNextPage } = query
  return { data, restart, isPending, isFetching, isError, isFetchNextPageError, hasNextPage, fetchNextPage }
}
