import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { en, type TextTable } from '@/i18n/tables/en'

/** What the first screen brings along. The chosen language is fetched before it, the rest right after. */
export const firstTables: Partial<Record<AppLanguageCode, TextTable>> = { en }
