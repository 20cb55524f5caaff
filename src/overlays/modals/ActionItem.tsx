import type { StyleProp, TextStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import type { MultilangOptions } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'

type Props = {
  label?: string
  txLabel?: TextKey
  txLabelOption?: MultilangOptions
  labelStyle?: StyleProp<TextStyle>
  onPress: () => void
}

/** One entry of the action sheet. */
export const ActionItem = ({ label, txLabel, txLabelOption, labelStyle, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.row}>
    <BaseText
      variant="subtitle1"
      fontStyle="medium"
      multilangKey={txLabel}
      multilangOptions={txLabelOption}
      style={[styles.label, labelStyle]}
    >
      {label}
    </BaseText>
  </Touchable>
)

const styles = StyleSheet.create({
  row: { width: '100%', paddingVertical: Spacing.M },
  label: { textAlign: 'center' },
})
