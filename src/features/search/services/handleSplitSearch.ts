import { GroupServices } from '@/features/groups-events'
import { WorkServices } from '@/features/work'
import { WORK_FILTER_STATUS } from '@/foundation/constants/AppConstants'
import { convertViToEn } from '@/foundation/helpers/plainText'
import { encodeLang } from '@/i18n/helpers/multilingual'
import type { SearchRequest } from '../api/serverRecords'
import type { FilterLists, SearchPage } from '../model/hits'
import type { SearchFilterState } from '../model/SearchFilterState'
import { SearchServices } from './SearchServices'

type Ask = (
  param: SearchRequest['param'],
  filter?: SearchFilterState,
) => Promise<SearchPage['result'] | undefined>

const { Open, Other } = WORK_FILTER_STATUS
const WORK_LISTS: FilterLists = { first: [Open, Other], second: [], third: [] }
const NO_LISTS: FilterLists = { first: [], second: [], third: [] }

const inWork =
  (ask: typeof WorkServices.getTaskList): Ask =>
  ({ s, p, sz }, filter) =>
    ask({ keyWord: s, page: p, pageSize: sz, status: String(filter?.first.optionSelected[0]?.id ?? 'all') })

/** Sources that other services answer; these take a text as it was typed. */
const ELSEWHERE: Record<string, { ask: Ask; filter: FilterLists } | undefined> = {
  myTask: { ask: inWork((query) => WorkServices.getTaskList(query)), filter: WORK_LISTS },
  myForm: { ask: inWork((query) => WorkServices.getRequestList(query)), filter: WORK_LISTS },
  groups: {
    ask: async ({ s, p, sz }) => {
      const page = await GroupServices.searchGroup({ keyword: s, offset: p * sz, limit: sz })
      return page && { ...page, total: page.total ?? 0 }
    },
    filter: NO_LISTS,
  },
}

/** One page of results, whoever answers for its source. */
export async function handleSplitSearch(
  param: SearchRequest['param'],
  filter: SearchFilterState | undefined,
  language: string,
): Promise<SearchPage> {
  const other = ELSEWHERE[param.src ?? '']
  if (!other) {
    return SearchServices.search({
      param: { ...param, s: convertViToEn(param.s) },
      enableSupportHashTag: param.src === 'GROUPS',
      lang: encodeLang(language),
    })
  }
  const result = await other.ask(param, filter)
  if (!result) throw new Error(`No answer for the search in ${param.src}`)
  return { result, filter: other.filter }
}
