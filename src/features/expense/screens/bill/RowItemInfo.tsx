import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ArrowDropDown } from '@/design-system/icons/ArrowDropDown'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'

type Props = { txTitle?: TextKey; title?: string; value: ReactNode }

/** A label on the left with its value on the right. */
export const RowItemInfo = ({ txTitle, title, value }: Props) => (
  <View style={styles.row}>
    <BaseText variant="body1" multilangKey={txTitle} style={styles.title}>
      {title}
    </BaseText>
    <View style={styles.value}>
      {typeof value === 'string' ? (
        <BaseText variant="body1" style={styles.text}>
          {value}
        </BaseText>
      ) : (
        value
      )}
    </View>
  </View>
)

/** Looks like a text field. A press opens the options. */
export const DropdownInput = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable style={styles.field} onPress={onPress}>
    <BaseText variant="body1" numberOfLines={1} style={styles.label}>
      {label}
    </BaseText>
    <ArrowDropDown />
  </Touchable>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  title: { flex: 1, color: AppTheme.character_secondary_2 },
  value: { flex: 1, alignItems: 'flex-end' },
  text: { textAlign: 'right' },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    width: '100%',
    minHeight: 40,
    paddingHorizontal: Spacing.M,
    borderWidth: 1,
    borderColor: AppTheme.neutral_5,
    borderRadius: Radius.S,
  },
  label: { flex: 1 },
})
