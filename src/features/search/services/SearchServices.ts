import type { Colleague } from '@/features/contacts-support'
import { orElse } from '@/foundation/helpers/orElse'
import type { SearchSource } from '@/foundation/query/useTextSearch'
import { registerServices } from '@/foundation/registries/serviceRegistry'
import { SearchApi } from '../api/SearchApi'
import type { SearchRequest, SuggestRequest } from '../api/serverRecords'
import type { SearchPage } from '../model/hits'
import { SearchHelper } from './SearchHelper'

async function suggestColleagues(text: string) {
  if (!text.trim()) return []
  const { data } = await SearchApi.suggestColleague(text)
  return SearchHelper.formatDataElasticSearch(data, 'HR').data.list as Colleague[]
}

export const SearchServices = {
  /** One page of search results. */
  async search(request: SearchRequest): Promise<SearchPage> {
    const { src, p } = request.param
    try {
      const { data: answer } = await SearchApi.search(request)
      return {
        result: {
          data: SearchHelper.formatDataElasticSearch(answer, src).data.list,
          total: answer.Total ?? 0,
          currentPage: p ?? 0,
          received: answer.Result?.length ?? 0,
        },
        filter: SearchHelper.formatFilterElasticSearch(src ?? 'all', answer.Aggs),
      }
    } catch {
      throw new Error("Can't load api elastic search")
    }
  },

  /** Suggestions for the typed text. Undefined if the request fails. */
  suggest: orElse(undefined)(async (request: SuggestRequest) =>
    SearchHelper.formatDataElasticSearch((await SearchApi.suggest(request)).data, request.params.src),
  ),

  /** Colleagues for the typed text. Empty if the request fails. */
  suggestColleagues: orElse<Colleague[]>([])(suggestColleagues),
}

/** `suggestColleagues` as a source for `useTextSearch`. Throws if the request fails. */
export const suggestedColleagues: SearchSource<Colleague> = {
  queryKey: (text) => ['Search', 'suggestedColleagues', text],
  find: suggestColleagues,
  needsText: true,
}

declare module '@/foundation/registries/serviceRegistry' {
  interface ServiceRegistry {
    SearchServices: typeof SearchServices
  }
}
registerServices({ SearchServices })
