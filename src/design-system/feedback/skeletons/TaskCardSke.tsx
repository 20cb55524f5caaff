import { memo } from 'react'
import { View } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { BaseSkeleton } from '../BaseSkeleton'

/** Placeholder for a task in the work list. */
export const TaskCardSke = memo(function TaskCardSke({
  paddingHorizontal = 16,
}: {
  paddingHorizontal?: number
}) {
  const full = deviceWidth - 2 * paddingHorizontal
  return (
    <View style={[styles.card, { paddingHorizontal }]}>
      <View style={styles.row}>
        <BaseSkeleton width={36} height={36} borderRadius={36} />
        <SizedBox width={8} />
        <View style={styles.spread}>
          <BaseSkeleton width={158} />
          <BaseSkeleton width={34} />
        </View>
      </View>
      <SizedBox height={10} />
      <BaseSkeleton width={full} />
      <SizedBox height={4} />
      <BaseSkeleton width={full} />
      <SizedBox height={20} />
      <BaseSkeleton width={48} />
      <SizedBox height={4} />
      <BaseSkeleton width={full} />
      <SizedBox height={20} />
      <View style={styles.spreadRow}>
        <View>
          <BaseSkeleton width={60} />
          <SizedBox height={4} />
          <BaseSkeleton width={60} />
        </View>
        <View style={styles.right}>
          <BaseSkeleton width={158} />
          <SizedBox height={4} />
          <BaseSkeleton width={48} />
        </View>
      </View>
      <SizedBox height={20} />
      <BaseSkeleton width={20} />
      <SizedBox height={4} />
      <BaseSkeleton width={full} />
      <SizedBox height={20} />
      <BaseSkeleton width={48} style={styles.centred} />
      <SizedBox height={20} />
      <SizedBox height={0.5} backgroundColor={Colors.grey_01} />
      <SizedBox height={12} />
      <View style={styles.spreadRow}>
        <BaseSkeleton width={20} />
        <BaseSkeleton width={40} />
        <BaseSkeleton width={40} />
        <BaseSkeleton width={20} />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  card: { backgroundColor: Colors.white_01, paddingVertical: Spacing.L },
  row: { flexDirection: 'row' },
  spread: { justifyContent: 'space-between' },
  spreadRow: { flexDirection: 'row', justifyContent: 'space-between' },
  right: { alignItems: 'flex-end' },
  centred: { alignSelf: 'center' },
})
