import { useInfiniteQuery } from '@tanstack/react-query'
import { contactQueryKeys } from '@/foundation/query/keys/contactQueryKeys'
import { contactLookups } from '../services/contactLookups'

type Filter = { deptCode: string; office: string | number }

/** The colleagues of a department in one office, or in all; idle until both are chosen. */
export const useGetColleagueMultiFilter = ({ deptCode, office }: Filter) =>
  useInfiniteQuery({
    queryKey: contactQueryKeys.colleagues(deptCode, office).queryKey,
    initialPageParam: 0,
    queryFn: ({ pageParam: page }) =>
      contactLookups.getColleagueList({ deptCode, office, page }).catch((cause) => {
        throw new Error('Error on useGetColleagueMultiFilter', { cause })
      }),
    getNextPageParam: (last, pages) => {
      const loaded = pages.reduce((count, { colleagueList }) => count + colleagueList.length, 0)
      return loaded === last.total ? undefined : last.page + 1
    },
    enabled: Boolean(deptCode && office),
    retry: false,
  })
