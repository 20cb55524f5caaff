import type { TextKey } from '@/i18n/textKeys'

export const FILTER_LAYERS = ['first', 'second', 'third'] as const
export type FilterLayer = (typeof FILTER_LAYERS)[number]

type Rules = {
  /** What the server calls the layers. */
  keys?: Partial<Record<FilterLayer, string>>
  /** The layers that are offered. */
  titles?: Partial<Record<FilterLayer, TextKey>>
  isSingleChoice?: true
}

const everyLayer = (key: string) => ({ first: key, second: key, third: key })
const workRules: Rules = { titles: { first: 'work.status', second: 'work.categories' }, isSingleChoice: true }

const RULES: Record<string, Rules | undefined> = {
  HR: {
    keys: { first: 'department', second: 'office', third: 'business_unit' },
    titles: { first: 'profile.department', second: 'profile.office' },
  },
  department: {
    keys: { first: 'business_unit', second: 'department', third: 'office' },
    titles: { first: 'profile.businessUnit', third: 'profile.office' },
  },
  contacts: { keys: everyLayer('office'), titles: { first: 'profile.office' } },
  request_portal: { keys: everyLayer('category'), titles: { second: 'work.categories' } },
  WIKI: { keys: { second: 'folder' }, titles: { second: 'wiki.folder' } },
  GROUPS: { keys: { first: 'group_id', second: 'hash_tag', third: 'hash_tag' } },
  myTask: workRules,
  myForm: workRules,
  groups: { isSingleChoice: true },
  all: { isSingleChoice: true },
}

/** The server's name for a layer of a source. */
export const getKeyFilter = (source: string, layer: string) => RULES[source]?.keys?.[layer as FilterLayer]

/** By what each source can be narrowed. */
export const GlobalSearchHelper = {
  getKeyFilter,
  getPlaceHolderFilter: (source: string, layer: FilterLayer) => RULES[source]?.titles?.[layer],
  isShowFilter: (source: string, layer: FilterLayer) => Boolean(RULES[source]?.titles?.[layer]),
  isUseMultiSelect: (source: string, _layer?: FilterLayer) => !RULES[source]?.isSingleChoice,
}
