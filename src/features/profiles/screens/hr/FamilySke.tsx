import { View } from 'react-native'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { sectionSkeletons } from './sections'

const FamilyItemSke = () => (
  <View style={styles.row}>
    <Skeleton width={56} height={56} />
    <View style={styles.bars}>
      <Skeleton width={200} height={13} />
      <Skeleton width={200} height={13} />
    </View>
  </View>
)

export const FamilySke = () => (
  <View style={styles.rows}>
    <FamilyItemSke />
    <FamilyItemSke />
    {sectionSkeletons(3)}
  </View>
)

const styles = StyleSheet.create({
  rows: { gap: Spacing.XS },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.XS,
    backgroundColor: Colors.white_01,
  },
  bars: { gap: Spacing.XS },
})
