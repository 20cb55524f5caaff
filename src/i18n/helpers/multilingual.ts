import { type AppLanguageCode, LANGUAGE_LIST_WITH_PRIORITY } from '@/foundation/constants/AppConstants'
import { isFilled, LanguageHelper } from '@/i18n/LanguageHelper'

export const { encodeLang, decodeLang } = LanguageHelper

/**
 * Converts content keyed by server language to content for every app language. A language whose fields are all
 * empty gets the record of the first language that has some.
 */
export function formatMultilangContent<T extends object>(
  content?: Record<string, T | null | undefined> | null,
): Record<AppLanguageCode, T> {
  const filled = LANGUAGE_LIST_WITH_PRIORITY.map((code) => {
    const record = content?.[encodeLang(code)]
    return record && typeof record === 'object' && isFilled(record) ? record : undefined
  })
  const fallback = filled.find((record) => record) ?? ({} as T)
  return Object.fromEntries(
    LANGUAGE_LIST_WITH_PRIORITY.map((code, index) => [code, filled[index] ?? fallback]),
  ) as Record<AppLanguageCode, T>
}

/** Drops empty values at every depth; a list becomes a record keyed by position. */
export function removeNullObjectEntries(record: object): Record<string, any> {
  const cleaned = Object.entries(record).map(([key, value]) => {
    if (value === null || typeof value !== 'object') return [key, value]
    const inner = removeNullObjectEntries(value)
    return [key, Object.keys(inner).length > 0 && inner]
  })
  return Object.fromEntries(cleaned.filter(([, value]) => value))
}
