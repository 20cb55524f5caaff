import {
  type AppLanguageCode,
  DEFAULT_LANGUAGE,
  LANGUAGE_LIST_WITH_PRIORITY,
} from '@/foundation/constants/AppConstants'
import { LanguageHelper } from '@/i18n/LanguageHelper'
import type { ServerPortalFilter, ServerPortalGroup, ServerPortalItem } from '../api/serverRecords'

type Content<T> = Record<string, T | undefined>

export type PortalFilter = {
  id: number
  multilangContent: Content<{ cateName?: string; description?: string }>
}
/** One request form of the catalogue. A press opens `link`. */
export type PortalItem = {
  id: number
  icon?: string | null
  link: string
  filters: PortalFilter[]
  multilangContent: Content<{ displayName: string }>
}
export type PortalCategory = {
  id: number
  portalList: PortalItem[]
  multilangContent: Content<{ displayName: string }>
}

const inEveryLanguage = <T>(wordsIn: (lng: AppLanguageCode) => T | undefined): Content<T> =>
  Object.fromEntries(LANGUAGE_LIST_WITH_PRIORITY.map((lng) => [lng, wordsIn(lng)]))

function contentOf({
  multiLanguageData,
  priorityLanguage,
}: Pick<ServerPortalItem, 'multiLanguageData' | 'priorityLanguage'>) {
  const entries = Object.entries(multiLanguageData ?? {}).filter(([, content]) => content?.displayName)
  const named = Object.fromEntries(entries)
  return inEveryLanguage(
    (lng) => named[LanguageHelper.encodeLang(lng)] ?? named[priorityLanguage || 'en'] ?? entries[0]?.[1],
  )
}

export function formatPortalFilter(row: ServerPortalFilter): PortalFilter {
  const field = (name: string, lng: AppLanguageCode) =>
    row[name + DEFAULT_LANGUAGE[lng].code] || row[name + DEFAULT_LANGUAGE.en.code] || row[name]
  return {
    id: row.id,
    multilangContent: inEveryLanguage((lng) => ({
      cateName: field('cateName', lng),
      description: field('description', lng),
    })),
  }
}

export const formatRequestPortal = (row: ServerPortalItem): PortalItem => ({
  id: row.requestPortalId,
  icon: row.icon,
  link: row.link,
  filters: (row.categoriesEntities ?? []).filter(Boolean).map(formatPortalFilter),
  multilangContent: contentOf(row),
})

export const formatPortalCategory = (row: ServerPortalGroup): PortalCategory => ({
  id: row.requestGroupId,
  portalList: (row.children ?? []).filter(Boolean).map(formatRequestPortal),
  multilangContent: contentOf(row),
})
