import { createAtom } from 'mobx'
import { i18n } from '@/i18n/i18n'

const changed = () => language.reportChanged()
const language = createAtom(
  'language',
  () => i18n.on('languageChanged', changed),
  () => i18n.off('languageChanged', changed),
)

/** Returns the app language for computed values of a store, which then update when the language changes. */
export function observedLanguage() {
  language.reportObserved()
  return i18n.language
}
