import {
  type AppLanguageCode,
  LANGUAGE_LIST_WITH_PRIORITY,
  PRIORITY_LANGUAGES,
} from '@/foundation/constants/AppConstants'
import { languageOf, languages } from '@/i18n/languages'

const APP_CODES = new Map(Object.entries(languages).map(([code, { serverCode }]) => [serverCode, code]))

/** A record counts as filled if any of its fields is. */
export const isFilled = (content: unknown): boolean =>
  content !== null && typeof content === 'object'
    ? Object.values(content).some(isFilled)
    : content !== undefined && content !== null && content !== ''

const deepCopy = <T>(value: T): T => {
  if (Array.isArray(value)) return value.map(deepCopy) as T
  if (value === null || typeof value !== 'object' || Object.getPrototypeOf(value) !== Object.prototype)
    return value
  return Object.fromEntries(Object.entries(value).map(([key, child]) => [key, deepCopy(child)])) as T
}

/** Returns the available language whose content to use if there is none in `lang`. */
const getPriorityLang = (lang: AppLanguageCode, available: string[]): AppLanguageCode =>
  PRIORITY_LANGUAGES[lang].find((code) => code !== lang && available.includes(code)) ?? 'en'

/** Converts the app's language code to the server's. */
const encodeLang = (code?: string | null): string => {
  if (!code) return 'en'
  return languageOf(code)?.serverCode ?? code.replace('_', '-')
}

/** Converts the server's language code to the app's. Unknown codes are kept. */
const decodeLang = <T extends string | null | undefined>(code: T): T | string =>
  code ? (APP_CODES.get(code) ?? String(code).replace('-', '_')) : code

/**
 * Converts content keyed by server language to app languages. A language without content gets a copy of its
 * fallback's.
 */
function remapDataWithPriorityLang<T, R = NonNullable<T>>(
  data: Record<string, T> | null | undefined,
  mapper?: (content: NonNullable<T>, code: string) => R,
): Record<string, R> {
  const result: Record<string, R> = {}
  for (const [serverCode, content] of Object.entries(data ?? {})) {
    if (!isFilled(content)) continue
    const code = decodeLang(serverCode)
    result[code] = mapper ? mapper(content as NonNullable<T>, code) : (content as unknown as R)
  }
  const filled = Object.keys(result)
  for (const code of LANGUAGE_LIST_WITH_PRIORITY) {
    const source = result[getPriorityLang(code, filled)]
    if (!isFilled(result[code]) && isFilled(source)) result[code] = deepCopy(source) as R
  }
  return result
}

export const LanguageHelper = { getPriorityLang, encodeLang, decodeLang, remapDataWithPriorityLang }
