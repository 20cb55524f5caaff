import type { GlobalSearchKey } from '@/foundation/constants/AppConstants'
import { createQueryKeys } from '@/foundation/query/createQueryKeys'

type Suggest = { domain: string; textSearch?: string }
type Layer = { optionSelected: { id: string | number }[] }
type SearchFilter = { first: Layer; second: Layer; third: Layer }
/** `ca` is the id of the group to search in. */
type Search = Suggest & { filter?: SearchFilter; ca?: string }

const selectedIds = (layer?: Layer) => layer?.optionSelected.map(({ id }) => id).join(',')

export const globalSearchQueryKeys = createQueryKeys('GlobalSearch', {
  sourceType: (source: GlobalSearchKey) => ({
    queryKey: [source],
    contextQueries: {
      suggest: ({ domain, textSearch = '' }: Suggest) => [domain, textSearch],
      search: ({ domain, filter, textSearch = '', ca }: Search) => [
        domain,
        selectedIds(filter?.first),
        selectedIds(filter?.second),
        selectedIds(filter?.third),
        textSearch,
        ...(ca ? [ca] : []),
      ],
      filterData: null,
    },
  }),
})
