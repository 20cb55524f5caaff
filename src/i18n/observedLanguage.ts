import { createAtom } from 'mobx'
import { i18n } from '@/i18n/i18n'

const changed = () => language.reportChanged()
const language = createAtom(
  'language',
  () => i18n.on('languageChanged', changed),
  () => i18n.off('languageChanged', changed),
)

/** The app language for the derived values of a store: they are worked out again when it changes. */
export function observedLanguage() {
  language.reportObserved()
  return i18n.language
}
