import { type AppLanguageCode, LANGUAGE_LIST_WITH_PRIORITY } from '@/foundation/constants/AppConstants'

/** Selects a language by the part before the first "_". Never selects Chinese, where the region decides. */
const byFirstPiece = (locale: string): AppLanguageCode =>
  LANGUAGE_LIST_WITH_PRIORITY.find((code) => code === locale.split('_')[0]) ?? 'en'

const rules: Record<string, (locale: string) => AppLanguageCode> = {
  ios: (locale) => {
    if (/^zh[_-]/.test(locale)) return locale.endsWith('_TW') ? 'zh_tw' : 'zh_cn'
    return /^th[_-]/.test(locale) ? 'th' : byFirstPiece(locale)
  },
  android: (locale) => {
    const identifier = locale.replace('-', '_')
    if (identifier.startsWith('zh_')) return identifier.startsWith('zh_TW') ? 'zh_tw' : 'zh_cn'
    return byFirstPiece(identifier)
  },
}

/** The app language for the device's locale identifier, such as vi_VN or zh-Hant_TW. */
export const deviceLanguage = (os: string, locale: unknown): AppLanguageCode =>
  (typeof locale === 'string' && locale && rules[os]?.(locale)) || 'en'
