import { i18n } from '@/i18n/i18n'
import type { TextKey } from '@/i18n/textKeys'

/** Interpolation values and the i18next options `context`, `count` and `defaultValue`. */
export type MultilangOptions = Record<string, unknown> & {
  context?: string
  count?: number
  defaultValue?: unknown
}

/** Translates a key. Without a translation, returns `defaultValue` or else the key itself. */
export function translate(textKey: TextKey, options?: MultilangOptions) {
  const key: string = textKey
  const text = i18n.exists(key, options)
    ? i18n.t(key, options as Record<string, string>)
    : (options?.defaultValue ?? key)
  return String(text)
}
