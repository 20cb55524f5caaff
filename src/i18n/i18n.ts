import '@/i18n/pluralRules'
import i18n from 'i18next'
import { initReactI18next } from 'react-i18next'
import { buildConfig } from '@/foundation/config/buildConfig'
import { appStorage } from '@/foundation/storage/appStorage'
import { dayjs } from '@/i18n/dayjs'
import { deviceLanguage } from '@/i18n/deviceLanguage'
import { tables } from '@/i18n/tables'
import { device } from '@/platform/device'

const LANGUAGE_KEY = '@I18N/APP_LANG'

/** The date library's name for an app language: "zh_cn" becomes "zh-cn". */
export const convertI18nToMoment = (code: string) => code.replace('_', '-')

const startLanguage = () => {
  try {
    return appStorage.getString(LANGUAGE_KEY) || deviceLanguage(device.os, device.localeId)
  } catch {
    return 'en'
  }
}

const language = startLanguage()

i18n
  .use(initReactI18next)
  .init({
    lng: language,
    fallbackLng: 'en',
    load: 'currentOnly',
    resources: Object.fromEntries(
      Object.entries(tables).map(([code, translation]) => [code, { translation }]),
    ),
    // Everything is in memory: the first screen can read its texts at once.
    initAsync: false,
    nsSeparator: false,
    interpolation: {
      escapeValue: false,
      defaultVariables: { receptionPhoneNumber: buildConfig.receptionPhoneNumber },
    },
    react: { useSuspense: false },
    showSupportNotice: false,
  })
  .catch(() => undefined)

dayjs.locale(convertI18nToMoment(language))

// Registered after the start, so that only a language somebody chose is remembered.
i18n.on('languageChanged', (code) => {
  appStorage.saveString(LANGUAGE_KEY, code)
  dayjs.locale(convertI18nToMoment(code))
})

export { i18n }
