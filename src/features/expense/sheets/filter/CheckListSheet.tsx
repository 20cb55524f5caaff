import { type ReactNode, useState } from 'react'
import { ScrollView } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { ChoiceRow } from '../../components/ChoiceRow'
import { ChoiceSheet } from './ChoiceSheet'

export type CheckListProps<Choice> = {
  initData: readonly Choice[]
  /** Called for Apply, with the selected values. */
  onApply: (chosen: Choice[]) => void
  /** Called for the back button, with the selected values. */
  onClose: (chosen: Choice[]) => void
}

type Props<Choice> = CheckListProps<Choice> & {
  txTitle: TextKey
  options: readonly { value: Choice; label: string }[]
  isLined?: boolean
  /** Shown below the options, such as a loading or error state. */
  children?: ReactNode
}

/** A list of checkboxes. */
export function CheckListSheet<Choice extends string | number>(props: Props<Choice>) {
  const { txTitle, options, isLined, children, initData, onApply, onClose } = props
  const [chosen, setChosen] = useState<readonly Choice[]>(initData)
  const toggle = (value: Choice) =>
    setChosen(chosen.includes(value) ? chosen.filter((other) => other !== value) : [...chosen, value])
  return (
    <ChoiceSheet
      txTitle={txTitle}
      hasChoice={chosen.length > 0}
      onReset={() => setChosen([])}
      onApply={() => onApply([...chosen])}
      onClose={() => onClose([...chosen])}
    >
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.list} bounces={false}>
        {options.map(({ value, label }) => (
          <ChoiceRow
            key={value}
            isSelected={chosen.includes(value)}
            style={isLined && styles.line}
            onPress={() => toggle(value)}
          >
            <BaseText variant="subtitle2">{label}</BaseText>
          </ChoiceRow>
        ))}
        {children}
      </ScrollView>
    </ChoiceSheet>
  )
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  line: { borderBottomWidth: 0.5, borderBottomColor: AppTheme.conditional_button_divider },
})
