import type { GlobalSearchKey } from '@/foundation/constants/AppConstants'
import { createQueryKeys } from '@/foundation/query/createQueryKeys'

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
