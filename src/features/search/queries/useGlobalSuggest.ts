import { useQuery } from '@tanstack/react-query'
import type { GlobalSearchKey } from '@/foundation/constants/AppConstants'
import { convertViToEn } from '@/foundation/helpers/plainText'
import { globalSearchQueryKeys } from '@/foundation/query/keys/globalSearchQueryKeys'
import { FRESH_MS } from '@/foundation/query/queryClient'
import { encodeLang } from '@/i18n/helpers/multilingual'
import type { Hit } from '../model/hits'
import { SearchServices } from '../services/SearchServices'

export const GLOBAL_SUGGEST_LIMIT = 6

type Suggest = { type: GlobalSearchKey; domain: string; textSearch: string; lang: string }

/**
 * A few hits for what has been typed so far. Those of the same source for the text before stay until the new ones
 * are there.
 */
export const useGlobalSuggest = ({ type, domain, textSearch, lang }: Suggest) =>
  useQuery({
    queryKey: globalSearchQueryKeys.sourceType(type)._ctx.suggest({ domain, textSearch }).queryKey,
    queryFn: async (): Promise<Hit[]> => {
      const params = {
        s: convertViToEn(textSearch),
        sz: GLOBAL_SUGGEST_LIMIT,
        ...(type !== 'all' && { src: type }),
        du: domain,
      }
      return (await SearchServices.suggest({ params, lang: encodeLang(lang) }))?.data.list ?? []
    },
    enabled: textSearch !== '',
    // Nothing found may also be a search that failed: worth another try.
    staleTime: ({ state }) => (state.data?.length ? FRESH_MS : 0),
    placeholderData: (hits, before) => (before?.queryKey[2] === type ? hits : undefined),
  })
