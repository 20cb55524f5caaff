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
 * A few hits for the typed text. The hits for the previous text stay until the response arrives, unless the
 * source has changed.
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
    // An empty result may also be a failed request, so it is always stale.
    staleTime: ({ state }) => (state.data?.length ? FRESH_MS : 0),
    placeholderData: (hits, before) => (before?.queryKey[2] === type ? hits : undefined),
  })
