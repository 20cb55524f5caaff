import { memo, type ReactNode } from 'react'
import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Radius, Spacing } from '@/design-system/theme/tokens'
import { formatThousandSeparator } from '@/foundation/helpers/figures'

type Item = { color: string; label: string; totalTrans: number; cost: number }

const LegendRow = ({ mark, label, cost, children }: Item & { mark: ReactNode; children: ReactNode }) => (
  <View style={styles.row}>
    {mark}
    <View style={styles.texts}>
      <BaseText variant="body1">{label}</BaseText>
      {children}
    </View>
    <BaseText variant="body1">{`${formatThousandSeparator(cost)} VND`}</BaseText>
  </View>
)

const Count = ({ count }: { count: number }) => (
  <BaseText status="info" multilangKey="expense.countTotalTrans" multilangOptions={{ count }} />
)

/** The legend entry of a usage purpose in the ring chart. */
export const PieIndicator = memo(function PieIndicator(item: Item) {
  return (
    <LegendRow {...item} mark={<View style={[styles.square, { backgroundColor: item.color }]} />}>
      <Count count={item.totalTrans} />
    </LegendRow>
  )
})

/** The legend entry of a budget type in the bar chart. */
export const AllocateIndicator = memo(function AllocateIndicator(item: Item) {
  return (
    <LegendRow {...item} mark={<View style={[styles.stripe, { backgroundColor: item.color }]} />}>
      {item.totalTrans ? <Count count={item.totalTrans} /> : null}
    </LegendRow>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.XS },
  texts: { flex: 1 },
  square: { alignSelf: 'center', width: 16, height: 16, borderRadius: Radius.XS },
  stripe: { width: 4, borderRadius: Radius.L },
})
