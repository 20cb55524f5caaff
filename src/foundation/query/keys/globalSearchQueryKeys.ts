import { createQueryKeys } from '@lukemorales/query-key-factory'
import type { GlobalSearchKey } from '@/foundation/constants/AppConstants'

type Suggest = { domain: string; textSearch?: string }
/** The options chosen in each of the filter's three sections. */
type SearchFilter = { id: string | number }[][]
type Search = Suggest & { filter?: SearchFilter }

const selectedIds = (filter: SearchFilter | undefined, section: number) =>
  filter && (filter[section] ?? []).map(({ id }) => id).join(',')

export const globalSearchQueryKeys = createQueryKeys('GlobalSearch', {
  sourceType: (source: GlobalSearchKey) => ({
    queryKey: [source],
    contextQueries: {
      suggest: ({ domain, textSearch = '' }: Suggest) => [domain, textSearch],
      search: ({ domain, filter, textSearch = '' }: Search) => [
        domain,
        selectedIds(filter, 0),
        selectedIds(filter, 1),
        selectedIds(filter, 2),
        textSearch,
      ],
      filterData: null,
    },
  }),
})
