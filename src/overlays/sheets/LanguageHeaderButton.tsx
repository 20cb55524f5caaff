import { Touchable } from '@/design-system/buttons/Touchable'
import { ArrowDropDown } from '@/design-system/icons/ArrowDropDown'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { LanguageFlag } from './LanguageFlag'

type Props = { lang: string; onPress: () => void }

/** Header button that shows the language of the content and lets the user choose another. */
export const LanguageHeaderButton = ({ lang, onPress }: Props) => (
  <Touchable
    testID="header-language"
    style={styles.button}
    hitSlop={10}
    accessibilityLabel={translate('general.languages', { context: lang })}
    onPress={onPress}
  >
    <LanguageFlag lang={lang} />
    <ArrowDropDown color={Colors.grey_05} width={10} height={10} />
  </Touchable>
)

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    marginRight: Spacing.L,
    marginBottom: Spacing.S,
  },
})
