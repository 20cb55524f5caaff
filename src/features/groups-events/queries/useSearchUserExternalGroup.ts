import { useInfiniteQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { UserServices } from '@/features/profiles'
import { sleep } from '@/foundation/helpers/sleep'
import type { GroupMember } from '../model/GroupRecord'
import { groupQueryKeys } from './groupQueryKeys'

const PAGE_SIZE = 20
const DELAY_MS = 100

/** People to invite into a group, by name. Whoever is in it already comes with a role. */
export function useSearchUserExternalGroup(keyword: string, groupId: string) {
  const query = useInfiniteQuery({
    queryKey: groupQueryKeys.detail(groupId)._ctx.externalUser(keyword).queryKey as readonly unknown[],
    initialPageParam: 0,
    queryFn: async ({ pageParam: offset }): Promise<GroupMember[]> => {
      await sleep(DELAY_MS)
      const search = { groupId, keyword, offset, limit: PAGE_SIZE }
      const people = await UserServices.searchUserExternalGroup(search)
      if (!people) throw new Error('Error on query search user external')
      return people
    },
    getNextPageParam: (last, pages) => (last.length === PAGE_SIZE ? pages.length * PAGE_SIZE : undefined),
    // A keyword that comes back shows what it found and asks again.
    staleTime: 0,
  })
  const { data: list, isFetching, isLoading, isPending, isRefetching, isError, hasNextPage } = query
  const { refetch, fetchNextPage } = query
  const data = useMemo(
    // Whoever joins between two requests pushes the last rows of one page into the next.
    () => {
      const people = list?.pages.flat().filter(Boolean) ?? []
      return [...new Map(people.map((person) => [person.userId, person])).values()]
    },
    [list],
  )
  return {
    data,
    isFetching,
    isLoading,
    refetch,
    isPending,
    isRefetching,
    isError,
    hasNextPage,
    fetchNextPage,
  }
}
