import { useInfiniteQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { contactQueryKeys } from '@/foundation/query/keys/contactQueryKeys'
import { contactLookups } from '../services/contactLookups'

const PAGE_SIZE = 15

/** The support services of one office, page by page. */
export function useQueryServicesByOffice(office: string | number) {
  const query = useInfiniteQuery({
    queryKey: contactQueryKeys.servicesByOffice(office).queryKey,
    initialPageParam: 0,
    queryFn: ({ pageParam }) => contactLookups.getContactServicesByOffice(office, pageParam, PAGE_SIZE),
    getNextPageParam: (last, pages) => (last.length === PAGE_SIZE ? pages.length : undefined),
    enabled: Boolean(office) && office !== 'all',
    retry: false,
    refetchOnWindowFocus: 'always',
  })
  const listContact = useMemo(() => query.data?.pages.flat() ?? [], [query.data])
  return { ...query, listContact }
}
