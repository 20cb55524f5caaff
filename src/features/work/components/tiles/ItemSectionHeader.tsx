import { View } from 'react-native'
import { ChevronDown } from '@/design-system/icons/ChevronDown'
import { ChevronUp } from '@/design-system/icons/ChevronUp'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'

/** The header with the name of an item, above its fields. */
export function ItemSectionHeader({ title, expanded }: { title?: string | null; expanded: boolean }) {
  const Chevron = expanded ? ChevronUp : ChevronDown
  return (
    <View style={styles.row}>
      <View style={styles.bar} />
      <BaseText variant="subtitle2" numberOfLines={2} style={styles.title}>
        {title}
      </BaseText>
      <Chevron width={FontSize.MS} color={Colors.grey_05} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS, paddingVertical: Spacing.S },
  bar: { width: 4, height: 20, borderRadius: 2, backgroundColor: Colors.orange_03 },
  title: { flex: 1 },
})
