import { i18n } from '@/i18n/i18n'

/** Interpolation values, and what picks or replaces a translation. */
export type MultilangOptions = Record<string, unknown> & {
  context?: string
  count?: number
  defaultValue?: unknown
}

/** The translation of a key; without one its default value, else the key itself. */
export const translate = (key: string, options?: MultilangOptions) =>
  String(
    i18n.exists(key, options)
      ? i18n.t(key, options as Record<string, string>)
      : (options?.defaultValue ?? key),
  )
