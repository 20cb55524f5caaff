import { GroupServices } from '@/features/groups-events'
import { WorkServices } from '@/features/work'
import { type GlobalSearchKey, WORK_FILTER_STATUS } from '@/foundation/constants/AppConstants'
import type { TextKey } from '@/i18n/textKeys'
import type { SearchRequest } from '../api/serverRecords'
import type { FilterLayer } from '../model/filterRules'
import type { FilterLists, SearchPage } from '../model/hits'
import type { SearchFilterState } from '../model/SearchFilterState'
import {
  type Format,
  formatColleagueElasticSearch,
  formatContactElasticSearch,
  formatDepartmentElasticSearch,
  formatGroupElasticSearch,
  formatPortalElasticSearch,
  formatWikiElasticSearch,
} from './hitFormats'

/** The sources that can be searched on their own. */
export type SourceId = Exclude<GlobalSearchKey, 'all'>

/** Returns a page of hits. `param.s` is the text as the user typed it, with accents. */
type Ask = (
  param: SearchRequest['param'],
  filter?: SearchFilterState,
) => Promise<SearchPage['result'] | undefined>

type SearchSource = {
  /** The field that identifies a hit within its source. */
  idField: string
  /** The filter layers. `key` is the server's name for a layer. Only layers with a `title` are shown. */
  filters: Partial<Record<FilterLayer, { key?: string; title?: TextKey }>>
  isSingleChoice?: true
} & (
  | { /** Uses the company search. */ format: Format; ask?: undefined }
  | { /** Uses another service. */ ask: Ask; options: FilterLists; format?: undefined }
)

const asItComes: Format = (detail) => detail

const { Open, Other } = WORK_FILTER_STATUS

const work = (list: 'getTaskList' | 'getRequestList'): SearchSource => ({
  // The history may hold several rows of one task.
  idField: 'uniqueId',
  filters: { first: { title: 'work.status' }, second: { title: 'work.categories' } },
  isSingleChoice: true,
  ask: ({ s, p, sz }, filter) => {
    const status = String(filter?.first.optionSelected[0]?.id ?? 'all')
    // Titles show the number of a task as "#4711", but its record has no "#".
    const keyWord = s.replace(/^\s*#/, '')
    return WorkServices[list]({ keyWord, page: p, pageSize: sz, status })
  },
  options: { first: [Open, Other], second: [], third: [] },
})

/** The requests, filters and formats by source. Names are in `GlobalSearchKeys`, components in `hitViews`. */
const searchSources: Record<SourceId, SearchSource> = {
  GROUPS: {
    idField: 'id',
    filters: { first: { key: 'group_id' }, second: { key: 'hash_tag' }, third: { key: 'hash_tag' } },
    format: formatGroupElasticSearch,
  },
  HR: {
    idField: 'domain',
    filters: {
      first: { key: 'department', title: 'profile.department' },
      second: { key: 'office', title: 'profile.office' },
      third: { key: 'business_unit' },
    },
    format: formatColleagueElasticSearch,
  },
  groups: {
    idField: 'groupId',
    filters: {},
    isSingleChoice: true,
    ask: async ({ s, p, sz }) => {
      const page = await GroupServices.searchGroup({ keyword: s, offset: p * sz, limit: sz })
      return page && { ...page, total: page.total ?? 0 }
    },
    options: { first: [], second: [], third: [] },
  },
  WIKI: {
    idField: 'id',
    filters: { second: { key: 'folder', title: 'wiki.folder' } },
    format: formatWikiElasticSearch,
  },
  event: { idField: 'id', filters: {}, format: asItComes },
  request_portal: {
    idField: 'requestPortalId',
    filters: {
      first: { key: 'category' },
      second: { key: 'category', title: 'work.categories' },
      third: { key: 'category' },
    },
    format: formatPortalElasticSearch,
  },
  myTask: work('getTaskList'),
  myForm: work('getRequestList'),
  department: {
    idField: 'departmentCode',
    filters: {
      first: { key: 'business_unit', title: 'profile.businessUnit' },
      second: { key: 'department' },
      third: { key: 'office', title: 'profile.office' },
    },
    format: formatDepartmentElasticSearch,
  },
  contacts: {
    idField: 'contactId',
    filters: {
      first: { key: 'office', title: 'profile.office' },
      second: { key: 'office' },
      third: { key: 'office' },
    },
    format: formatContactElasticSearch,
  },
}

/** Returns undefined for a source that the app does not know. The server may send such sources. */
export const sourceOf = (id = '') => (searchSources as Partial<Record<string, SearchSource>>)[id]
