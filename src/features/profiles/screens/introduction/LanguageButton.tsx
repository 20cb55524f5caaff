import { observer } from 'mobx-react-lite'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ArrowDropDown } from '@/design-system/icons/ArrowDropDown'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useStores } from '@/foundation/state/useStores'
import { LanguageFlag } from '@/overlays/sheets/LanguageFlag'

/** The header's part that shows and changes the language being edited. */
export const LanguageButton = observer(function LanguageButton() {
  const { lang, showLanguageOptions } = useStores().introductionStore
  return (
    <Touchable
      style={styles.button}
      hitSlop={10}
      accessibilityLabel={translate('general.languages', { context: lang })}
      onPress={showLanguageOptions}
    >
      <LanguageFlag lang={lang} />
      <ArrowDropDown color={Colors.grey_05} width={10} height={10} />
    </Touchable>
  )
})

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XXS,
    marginRight: Spacing.L,
    marginBottom: Spacing.S,
  },
})
