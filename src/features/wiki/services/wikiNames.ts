import { type AppLanguageCode, LANGUAGE_LIST_WITH_PRIORITY } from '@/foundation/constants/AppConstants'
import { LanguageHelper } from '@/i18n/LanguageHelper'
import type { ServerName } from '../api/serverRecords'
import type { WikiName } from '../model/Document'

type Options = {
  /** The record's `name` field. It is the Vietnamese name if `entries` has none. */
  plain?: string | null
  /** Whether `plain` may also replace missing names in other languages. */
  plainCounts?: boolean
  keepsEmpty?: boolean
}

/** Returns the name in every app language. A missing name falls back to the next language by priority. */
export function formatNames(entries: ServerName[] | null | undefined, options: Options = {}): WikiName {
  const { plain, plainCounts, keepsEmpty } = options
  const names: Record<string, string | undefined> = plain ? { vi: plain } : {}
  const available = plain && plainCounts ? ['vi'] : []
  for (const { lang, name } of entries ?? []) {
    if (!name && !keepsEmpty) continue
    const code = String(LanguageHelper.decodeLang(lang))
    names[code] = name ?? ''
    available.push(code)
  }
  for (const code of LANGUAGE_LIST_WITH_PRIORITY)
    names[code] ||= names[LanguageHelper.getPriorityLang(code, available)]
  return names as Partial<Record<AppLanguageCode, string>>
}
