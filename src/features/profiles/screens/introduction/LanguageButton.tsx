import { observer } from 'mobx-react-lite'
import { useStores } from '@/foundation/state/useStores'
import { LanguageHeaderButton } from '@/overlays/sheets/LanguageHeaderButton'

/** The header button that shows and changes the language being edited. */
export const LanguageButton = observer(function LanguageButton() {
  const { lang, showLanguageOptions } = useStores().introductionStore
  return <LanguageHeaderButton lang={lang} onPress={showLanguageOptions} />
})
