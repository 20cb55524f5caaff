import { useState } from 'react'
import { Animated, ScrollView } from 'react-native'
import { RadioButton } from '@/design-system/inputs/RadioButton'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { TemplateHeaderSheet } from '@/overlays/sheets/TemplateHeaderSheet'
import { useFooterSpace } from '@/overlays/sheets/useFooterSpace'

type Options = readonly { name: string }[]
type Choice = {
  /** -1 for none. */
  initIndex: number
  onChange: (index: number) => void
}
type Limit = { maxHeightAnimated?: MaxHeightAnimated }

/** A list of radio buttons. A press is applied at once, and the sheet stays open. */
function OptionSheet({
  txTitle,
  options,
  initIndex,
  onChange,
  maxHeightAnimated,
}: Choice & Limit & { txTitle: TextKey; options: Options }) {
  const [chosen, setChosen] = useState(initIndex)
  return (
    <Animated.View style={maxHeightAnimated && { maxHeight: maxHeightAnimated }}>
      <TemplateHeaderSheet txTitle={txTitle} isLeftAlignTitle isShowBorderBottom />
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        contentContainerStyle={useFooterSpace()}
      >
        {options.map(({ name }, position) => (
          <RadioButton
            key={position}
            title={name}
            titleVariant="body1"
            selected={position === chosen}
            containerStyle={[styles.row, position < options.length - 1 && styles.line]}
            onPress={() => {
              setChosen(position)
              onChange(position)
            }}
          />
        ))}
      </ScrollView>
    </Animated.View>
  )
}

export type UsagePurposeSheetProps = Choice & { purposes?: Options }
export type BudgetAllocationSheetProps = Choice & { allocates?: Options }

export const UsagePurposeSheet = ({ purposes = [], ...choice }: UsagePurposeSheetProps & Limit) => (
  <OptionSheet {...choice} txTitle="expense.usagePurpose" options={purposes} />
)

export const BudgetAllocationSheet = ({ allocates = [], ...choice }: BudgetAllocationSheetProps & Limit) => (
  <OptionSheet {...choice} txTitle="expense.budgetAllocation" options={allocates} />
)

const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  row: { minHeight: 48, alignItems: 'center', paddingHorizontal: Spacing.L, paddingVertical: Spacing.M },
  line: { borderBottomWidth: 0.5, borderBottomColor: AppTheme.conditional_button_divider },
})
