import { observer } from 'mobx-react-lite'
import { type ReactNode, useState } from 'react'
import { useController } from 'react-hook-form'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Radio } from '@/design-system/inputs/Radio'
import { TextInput } from '@/design-system/inputs/TextInput'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Radius, Spacing } from '@/design-system/theme/tokens'
import type { UserOverviewRecord } from '@/features/profiles'
import { useLanguage } from '@/i18n/useLanguage'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { device } from '@/platform/device'
import { useDelegates } from '../../services/useDelegates'
import { DecisionFrame } from './DecisionFrame'
import { NoteField } from './NoteField'
import { useDecision } from './useDecision'

type OptionProps = {
  isSelected: boolean
  label: string
  accessibilityLabel?: string
  onPress: () => void
  children?: ReactNode
}

const Option = ({ isSelected, label, children, ...rest }: OptionProps) => (
  <Touchable accessibilityRole="radio" aria-checked={isSelected} style={styles.option} {...rest}>
    <View style={styles.mark} aria-hidden>
      <Radio isSelected={isSelected} />
    </View>
    <BaseText variant="body1" fontStyle={children ? 'regular' : 'semi-bold'} style={!children && styles.fill}>
      {label}
    </BaseText>
    {children}
  </Touchable>
)

const nameOf = ({ title, displayName }: UserOverviewRecord) => [title, displayName].filter(Boolean).join(': ')

/** The form to delegate an expense to a colleague. */
export default observer(function ExpenseDelegateFormScreen() {
  useLanguage()
  const { teamLeader, lineManager } = useDelegates()
  const [colleague, setColleague] = useState<UserOverviewRecord>()
  const people = { lead: teamLeader, 'line-manager': lineManager, other: colleague }
  const decision = useDecision(({ delegateTo }) => {
    const delegateToDomain = delegateTo && people[delegateTo]?.domain
    return delegateToDomain ? { action: 'delegate', delegateToDomain } : undefined
  })
  const { control } = decision.form
  const { field } = useController({ control, name: 'delegateTo', rules: { required: true } })
  const chooseOther = () => {
    field.onChange('other')
    showBottomSheet('expenseDelegateUserSheet', {
      props: { txTitle: 'general.delegate', onConfirm: setColleague },
      options: { allowAutoResizeWithKeyboard: false },
    })
  }
  return (
    <DecisionFrame action="delegate" decision={decision} disabled={!decision.isValid}>
      <View accessibilityRole="radiogroup" style={styles.options}>
        {(['lead', 'line-manager'] as const).map((kind) => {
          const person = people[kind]
          return person ? (
            <Option
              key={kind}
              isSelected={field.value === kind}
              label={nameOf(person)}
              onPress={() => field.onChange(kind)}
            />
          ) : null
        })}
        <Option
          isSelected={field.value === 'other'}
          label={translate('general.other')}
          // VoiceOver does not read the text of a field inside a button.
          accessibilityLabel={colleague && `${translate('general.other')}: ${colleague.displayName}`}
          onPress={chooseOther}
        >
          <View style={styles.name}>
            <TextInput
              // The field ignores later changes of `initValue`, so a new colleague needs a new field.
              key={colleague?.domain}
              editable={false}
              showBtnClearText={false}
              initValue={colleague?.displayName ?? ''}
              placeholder={translate('expense.delegateForm.placeholderOtherOption')}
              borderRadius={Radius.S}
              styleWrapper={styles.box}
            />
          </View>
        </Option>
      </View>
      <NoteField control={control} />
    </DecisionFrame>
  )
})

const styles = StyleSheet.create({
  options: { gap: Spacing.XS },
  option: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M, minHeight: 44 },
  mark: { pointerEvents: 'none' },
  fill: { flex: 1 },
  // Presses go to the row instead of the field.
  name: { flex: 1, pointerEvents: 'none' },
  box: { height: device.platform === 'ios' ? 32 : 40 },
})
