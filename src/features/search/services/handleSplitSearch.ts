import { convertViToEn } from '@/foundation/helpers/plainText'
import { encodeLang } from '@/i18n/helpers/multilingual'
import type { SearchRequest } from '../api/serverRecords'
import type { SearchPage } from '../model/hits'
import type { SearchFilterState } from '../model/SearchFilterState'
import { SearchServices } from './SearchServices'
import { sourceOf } from './searchSources'

/** Returns one page of results from the service that is responsible for the source. */
export async function handleSplitSearch(
  param: SearchRequest['param'],
  filter: SearchFilterState | undefined,
  language: string,
): Promise<SearchPage> {
  const source = sourceOf(param.src)
  if (!source?.ask) {
    return SearchServices.search({
      param: { ...param, s: convertViToEn(param.s) },
      enableSupportHashTag: param.src === 'GROUPS',
      lang: encodeLang(language),
    })
  }
  const result = await source.ask(param, filter)
  if (!result) throw new Error(`No answer for the search in ${param.src}`)
  return { result, filter: source.options }
}
