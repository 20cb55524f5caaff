import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { tables } from '@/i18n/tables'
import type { TextTable } from '@/i18n/tables/en'

/** On phones all languages are part of the app. */
export const firstTables: Partial<Record<AppLanguageCode, TextTable>> = tables
