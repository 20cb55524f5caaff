import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { en, type TextTable } from '@/i18n/tables/en'

/**
 * Texts in the first download of a browser. The user's language is loaded before the first screen, all others
 * after it.
 */
export const firstTables: Partial<Record<AppLanguageCode, TextTable>> = { en }
