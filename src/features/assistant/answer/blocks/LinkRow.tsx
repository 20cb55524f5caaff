import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'

/** A link to a source or a file of an answer. */
export const LinkRow = ({ text, onPress }: { text: string; onPress: () => void }) => {
  const { primary } = useTheme()
  return (
    <Touchable accessibilityRole="link" style={styles.row} onPress={onPress}>
      <View style={[styles.dot, { backgroundColor: primary }]} />
      <BaseText variant="subtitle2" textColor={primary} style={styles.text}>
        {text}
      </BaseText>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.XS, paddingVertical: Spacing.XS },
  // Centres the dot on the first line of the text.
  dot: { width: 6, height: 6, marginTop: 7, borderRadius: 3 },
  // Without `minWidth: 0` a long URL would not wrap.
  text: { flex: 1, minWidth: 0 },
})
