import { useState } from 'react'
import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'
import { formatThousandSeparator } from '@/foundation/helpers/figures'
import { Slider } from '../../components/slider/Slider'
import { ChoiceSheet } from '../filter/ChoiceSheet'

type Props = {
  initialMinValue: number
  initialMaxValue: number
  /** The highest amount that can be chosen. */
  maxValueSlider: number
  onApply: (min: number, max: number) => void
  onClose: (min: number, max: number) => void
}

/** Filters the bills by amount. */
export function ExpenseAmountDetailSheet(props: Props) {
  const { maxValueSlider, onApply, onClose } = props
  // Until the user moves the slider, the range follows the props, because the total may still be loading.
  const [changed, change] = useState<{ min: number; max: number }>()
  const { min, max } = changed ?? { min: props.initialMinValue, max: props.initialMaxValue }
  return (
    <ChoiceSheet
      txTitle="expense.totalAmount"
      hasChoice={min !== 0 || max !== maxValueSlider}
      onReset={() => change({ min: 0, max: maxValueSlider })}
      onApply={() => onApply(min, max)}
      onClose={() => onClose(min, max)}
    >
      <View style={styles.body}>
        <Slider min={0} max={maxValueSlider} initMinValue={min} initMaxValue={max} onChange={change} />
        <AmountInputFields min={min} max={max} />
      </View>
    </ChoiceSheet>
  )
}

const AmountInputFields = ({ min, max }: { min: number; max: number }) => (
  <View style={styles.fields}>
    {Object.entries({ Min: min, Max: max }).map(([label, amount]) => (
      <View key={label} style={styles.field}>
        <BaseText variant="subtitle2" fontStyle="semi-bold">
          {label}
        </BaseText>
        <BaseText variant="body1" style={styles.amount}>
          {`${formatThousandSeparator(amount)} VND`}
        </BaseText>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  body: { gap: Spacing.L, paddingVertical: Spacing.L },
  fields: { flexDirection: 'row', gap: Spacing.L, paddingHorizontal: Spacing.L },
  field: { flex: 1, gap: Spacing.XS },
  amount: {
    padding: Spacing.M,
    borderWidth: 1,
    borderColor: AppTheme.neutral_5,
    borderRadius: Radius.S,
  },
})
