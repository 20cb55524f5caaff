import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'

type Props = {
  label: string
  value: string
  /** Makes the value a link. */
  onPressValue?: () => void
}

/** A label and a value in a person's contact details, such as a phone number or a department. */
export const ContactRow = ({ label, value, onPressValue }: Props) => {
  const { primary } = useTheme()
  return (
    <View style={styles.row}>
      <BaseText variant="subtitle2" style={styles.label}>
        {label}
      </BaseText>
      {onPressValue ? (
        <Touchable accessibilityRole="link" hitSlop={REACH} style={styles.value} onPress={onPressValue}>
          <BaseText variant="subtitle2" textColor={primary}>
            {value}
          </BaseText>
        </Touchable>
      ) : (
        <BaseText variant="subtitle2" fontStyle="medium" style={styles.value}>
          {value}
        </BaseText>
      )}
    </View>
  )
}

const REACH = { top: Spacing.XXS, bottom: Spacing.XXS }

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  label: { minWidth: 48 },
  value: { flex: 1, minWidth: 0 },
})
