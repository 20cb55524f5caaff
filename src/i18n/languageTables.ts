import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { en, type TextTable } from '@/i18n/tables/en'

type Load = () => Promise<TextTable>

/** What the first screen brings along; every other language falls back to it. */
export const firstTables: Partial<Record<AppLanguageCode, TextTable>> = { en }

/** The browser fetches the other languages: the chosen one before the first screen, the rest right after it. */
export const loaders: Partial<Record<AppLanguageCode, Load>> = {
  vi: () => import('@/i18n/tables/vi').then((module) => module.vi),
  zh_cn: () => import('@/i18n/tables/zh_cn').then((module) => module.zh_cn),
  th: () => import('@/i18n/tables/th').then((module) => module.th),
  zh_tw: () => import('@/i18n/tables/zh_tw').then((module) => module.zh_tw),
  id: () => import('@/i18n/tables/id').then((module) => module.id),
}
