import { transformToHashTagList } from '@/foundation/helpers/richText'
import { apiClient } from '@/foundation/http/apiClient'
import { registerApis } from '@/foundation/registries/apiRegistry'
import { getKeyFilter } from '../model/filterRules'
import type { SearchAnswer, SearchRequest, SuggestRequest } from './serverRecords'

/** The JSON text with source and filters that the server expects for a search in one source. */
function sourceText({ param, enableSupportHashTag }: SearchRequest, src: string) {
  const layers = Object.entries(param.filter ?? {})
  const named = layers.flatMap(([layer, ids]) => {
    const key = getKeyFilter(src, layer)
    return key ? [[key, ids]] : []
  })
  const [hashTag] = enableSupportHashTag ? transformToHashTagList(param.s) : []
  const cf = { ...Object.fromEntries(named), ...(hashTag && { hash_tag: hashTag }) }
  return JSON.stringify({ src, ...((layers.length > 0 || hashTag) && { cf }) })
}

function bodyOf(request: SearchRequest) {
  const { enableSupportHashTag: _isForUs, param, ...rest } = request
  if (!param.src) return { param, ...rest }
  const { src, filter: _isInText, ...sent } = param
  return { param: { ...sent, ft: sourceText(request, src) }, ...rest }
}

export const SearchApi = {
  search: (request: SearchRequest) =>
    apiClient.post<SearchAnswer>('/search/api/search/search', bodyOf(request)),

  suggest: (request: SuggestRequest) => apiClient.post<SearchAnswer>('/search/api/search/suggest', request),

  suggestColleague: (text: string) =>
    apiClient.post<SearchAnswer>('/search/api/search/suggest', { param: { s: text, sz: 20, src: 'HR' } }),
}

declare module '@/foundation/registries/apiRegistry' {
  interface ApiRegistry {
    SearchApi: typeof SearchApi
  }
}
registerApis({ SearchApi })
