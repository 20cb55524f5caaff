import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CheckBox } from '@/design-system/inputs/CheckBox'
import { Radio } from '@/design-system/inputs/Radio'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'

type Props = {
  isSelected: boolean
  /** Shows a checkbox instead of a radio button. Default true. */
  isMultiSelect?: boolean
  style?: StyleProp<ViewStyle>
  onPress: () => void
  children: ReactNode
}

/** A row with a checkbox or radio button at its end. The whole row is pressable. */
export const ChoiceRow = ({ isSelected, isMultiSelect = true, style, onPress, children }: Props) => (
  <Touchable
    accessibilityRole={isMultiSelect ? 'checkbox' : 'radio'}
    aria-checked={isSelected}
    onPress={onPress}
    style={[styles.row, style]}
  >
    <View style={styles.content}>{children}</View>
    <View style={styles.mark} aria-hidden>
      {isMultiSelect ? <CheckBox size={16} isSelected={isSelected} /> : <Radio isSelected={isSelected} />}
    </View>
  </Touchable>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    minHeight: 48,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.S,
  },
  content: { flex: 1 },
  mark: { pointerEvents: 'none' },
})
