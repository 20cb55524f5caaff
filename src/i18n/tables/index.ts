import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { en, type TextTable } from '@/i18n/tables/en'
import { id } from '@/i18n/tables/id'
import { th } from '@/i18n/tables/th'
import { vi } from '@/i18n/tables/vi'
import { zh_cn } from '@/i18n/tables/zh_cn'
import { zh_tw } from '@/i18n/tables/zh_tw'

/** The tables of all six languages, which phones have in their bundle. */
export const tables: Record<AppLanguageCode, TextTable> = { en, vi, zh_cn, th, zh_tw, id }
