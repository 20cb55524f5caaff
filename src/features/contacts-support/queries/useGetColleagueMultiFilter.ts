import { contactQueryKeys } from '@/foundation/query/keys/contactQueryKeys'
import { usePages } from '@/foundation/query/usePages'
import type { Colleague } from '../model/Colleague'
import { contactLookups } from '../services/contactLookups'

type Filter = { deptCode: string; office: string | number }

const idOf = ({ domain }: Colleague) => domain

/** The colleagues of a department in one office or in all. Disabled until both are selected. */
export const useGetColleagueMultiFilter = ({ deptCode, office }: Filter) =>
  usePages({
    queryKey: contactQueryKeys.colleagues(deptCode, office).queryKey,
    queryFn: ({ pageParam: page }) =>
      contactLookups.getColleagueList({ deptCode, office, page }).catch((cause) => {
        throw new Error('Error on useGetColleagueMultiFilter', { cause })
      }),
    rowsIn: 'colleagueList',
    idOf,
    getNextPageParam: (last, pages) => {
      const loaded = pages.reduce((count, { colleagueList }) => count + colleagueList.length, 0)
      // `total` may count people whom the server never returns, so an empty page also ends the list.
      return loaded === last.total || !last.colleagueList.length ? undefined : last.page + 1
    },
    enabled: Boolean(deptCode && office),
    retry: false,
  })
