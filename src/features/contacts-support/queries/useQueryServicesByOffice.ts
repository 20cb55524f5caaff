import { contactQueryKeys } from '@/foundation/query/keys/contactQueryKeys'
import { usePages } from '@/foundation/query/usePages'
import type { SupportService } from '../model/SupportService'
import { contactLookups } from '../services/contactLookups'

const PAGE_SIZE = 15
const idOf = ({ contactId }: SupportService) => contactId

/** The support services of one office, page by page. */
export function useQueryServicesByOffice(office: string | number) {
  const query = usePages({
    queryKey: contactQueryKeys.servicesByOffice(office).queryKey,
    queryFn: ({ pageParam }) => contactLookups.getServicePage({ office, page: pageParam, size: PAGE_SIZE }),
    idOf,
    getNextPageParam: (last, pages) => (last.received === PAGE_SIZE ? pages.length : undefined),
    enabled: Boolean(office) && office !== 'all',
    retry: false,
    refetchOnWindowFocus: 'always',
  })
  return { ...query, listContact: query.rows }
}
