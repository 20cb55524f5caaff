import '@/i18n/pluralRules'
import i18n, { type BackendModule } from 'i18next'
import { initReactI18next } from 'react-i18next/initReactI18next'
import { buildConfig } from '@/foundation/config/buildConfig'
import { appStorage } from '@/foundation/storage/appStorage'
import { dayjs } from '@/i18n/dayjs'
import { deviceLanguage } from '@/i18n/deviceLanguage'
import { firstTables } from '@/i18n/firstTables'
import { languageOf, languages } from '@/i18n/languages'
import { device } from '@/platform/device'

const LANGUAGE_KEY = '@I18N/APP_LANG'

/** The dayjs locale for an app language: "zh_cn" becomes "zh-cn". */
export const convertI18nToMoment = (code: string) => code.replace('_', '-')

const startLanguage = () => {
  try {
    return appStorage.getString(LANGUAGE_KEY) || deviceLanguage(device.os, device.localeId)
  } catch {
    return 'en'
  }
}

const language = startLanguage()

const tableLoader: BackendModule = {
  type: 'backend',
  init: () => undefined,
  read: (code, _namespace, done) => {
    const language = languageOf(code)
    if (language)
      language.load().then(
        (table) => done(null, table),
        (error) => done(error, true), // true: i18next may try again
      )
    else done(null, {})
  },
}

/** Resolves when the texts of the start language have loaded. Until then all texts are English. */
export const startTexts: Promise<unknown> = i18n
  .use(tableLoader)
  .use(initReactI18next)
  .init({
    lng: language,
    fallbackLng: 'en',
    load: 'currentOnly',
    resources: Object.fromEntries(
      Object.entries(firstTables).map(([code, translation]) => [code, { translation }]),
    ),
    partialBundledLanguages: true,
    maxRetries: 1,
    // Makes the bundled texts available at once.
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

/** Await this before creating texts in all languages, as some services do for every record they receive. */
export const loadAllLanguages = () => i18n.loadLanguages(Object.keys(languages)).catch(() => undefined)

// Registered after `init`, so that only a language chosen by the user is saved.
i18n.on('languageChanged', (code) => {
  appStorage.saveString(LANGUAGE_KEY, code)
  dayjs.locale(convertI18nToMoment(code))
})

export { i18n }
