import { useEffect } from 'react'
import { HOLDS_POSTS } from '@/features/feed'
import type { GlobalSearchKey } from '@/foundation/constants/AppConstants'
import { globalSearchQueryKeys } from '@/foundation/query/keys/globalSearchQueryKeys'
import { usePages } from '@/foundation/query/usePages'
import type { SearchRequest } from '../api/serverRecords'
import { FILTER_LAYERS } from '../model/filterRules'
import type { Hit, SearchPage } from '../model/hits'
import { identityOf } from '../model/identityOf'
import type { SearchFilterState } from '../model/SearchFilterState'
import { handleSplitSearch } from '../services/handleSplitSearch'
import { updateDataFilter } from './searchFilters'

export const GLOBAL_SEARCH_ALL_LIMIT = 30
export const GLOBAL_SEARCH_LIMIT = 20

type Search = {
  type: GlobalSearchKey
  domain: string
  textSearch?: string
  /** An app language. */
  lang: string
  filter?: SearchFilterState
  /** The id of the group, for a search only in the posts of one group. */
  ca?: string
}

function paramOf(
  { type, domain, textSearch = '', filter, ca }: Search,
  page: number,
): SearchRequest['param'] {
  if (type === 'all') return { s: textSearch, sz: GLOBAL_SEARCH_ALL_LIMIT, p: page, du: domain }
  const chosen = FILTER_LAYERS.flatMap((layer) => {
    const options = filter?.[layer].optionSelected ?? []
    return options.length ? [[layer, options.map(({ id }) => id)]] : []
  })
  return {
    s: textSearch,
    sz: GLOBAL_SEARCH_LIMIT,
    p: page,
    du: domain,
    src: type,
    filter: { ...(ca && { first: [ca] }), ...Object.fromEntries(chosen) },
  }
}

const countOf = ({ received, data }: SearchPage['result']) => received ?? data.length

/** The search results for a text, page by page. A search in all sources has only one page. */
export function useGlobalSearch(search: Search, { enabled = true } = {}) {
  const { type, domain, textSearch, lang, filter, ca } = search
  const { queryKey } = globalSearchQueryKeys.sourceType(type)._ctx.search({ domain, textSearch, filter, ca })
  const pages = usePages({
    queryKey,
    queryFn: async ({ pageParam }) => {
      const { result, filter: options } = await handleSplitSearch(paramOf(search, pageParam), filter, lang)
      // Determined here, because the cached page can lose hits later, when posts are deleted.
      return { ...result, options, isUnreadable: result.total > 0 && result.data.length === 0 }
    },
    getNextPageParam: (last, pages) => {
      const loaded = pages.reduce((sum, page) => sum + countOf(page), 0)
      return type !== 'all' && countOf(last) > 0 && last.total > loaded ? pages.length : undefined
    },
    idOf: (hit: Hit) => identityOf(hit, type === 'all' ? hit.source : type),
    enabled,
    // Shows a failure at once: the user is waiting and can retry.
    retry: false,
    meta: HOLDS_POSTS,
  })
  // The filter options must match the results on screen. `queryFn` cannot set them, because responses may
  // arrive out of order and cached results send no request.
  const options = pages.data?.pages[0]?.options
  useEffect(() => {
    if (options) updateDataFilter(type, options)
  }, [type, options])
  /** `listKey` changes with each new search. */
  return { ...pages, listKey: JSON.stringify(queryKey) }
}
