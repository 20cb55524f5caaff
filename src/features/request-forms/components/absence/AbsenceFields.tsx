import { useController, useFormContext } from 'react-hook-form'
import { View } from 'react-native'
import { FormTextField } from '@/design-system/inputs/FormTextField'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { useLanguage } from '@/i18n/useLanguage'
import { type AbsenceForm, LEAVE_REASON_LIST, MOST_LETTERS } from '../../model/absence'
import type { RequestedDays } from '../../queries/useRequestedDays'
import { TryAgain } from '../TryAgain'
import { FormDatePicker } from './FormDatePicker'
import { FormSelectionChip } from './FormSelectionChip'
import { FormShiftConfig } from './FormShiftConfig'

type Props = {
  requested: RequestedDays
  /** False: full days only. */
  isAllowEdit?: boolean
}

// These rules have no error messages. `FormShiftConfig` hides its editor while it shows a message, so a user
// who has deselected all days could not select one again.
const dayRules = {
  validate: (days: AbsenceForm['holidays']) => Object.values(days).some((shift) => shift !== 'unknown'),
}
const reasonRules = { validate: (codes: string[]) => codes.length > 0 }

const sameText = (code: string) => code
const labelReason = (code: string) => translate('work.leaveScreen.reasonType', { context: code })

/** The fields that leave and work-from-home requests share. They need the `FormProvider` of the form. */
export function AbsenceFields({ requested, isAllowEdit }: Props) {
  useLanguage()
  const { control } = useFormContext<AbsenceForm>()
  const date = useController({ control, name: 'date' }).field
  const days = useController({ control, name: 'holidays', rules: dayRules }).field
  const reason = useController({ control, name: 'reason', rules: reasonRules }).field

  const toggle = (code: string, isSelected: boolean) =>
    reason.onChange(isSelected ? reason.value.filter((chosen) => chosen !== code) : [...reason.value, code])
  return (
    <View style={styles.fields}>
      <FormDatePicker isRequired value={date.value} onDateChange={date.onChange} />
      <View>
        <FormShiftConfig
          title={translate('work.total')}
          value={days.value}
          originDays={requested.days}
          isLoading={requested.isPending}
          isAllowEdit={isAllowEdit}
          error={requested.refusal}
          onChange={days.onChange}
        />
        {requested.isLost && !requested.isPending ? <TryAgain onPress={requested.refetch} /> : null}
      </View>
      <FormSelectionChip
        isRequired
        title={translate('work.reason')}
        data={LEAVE_REASON_LIST}
        id={sameText}
        label={labelReason}
        isItemSelected={(code) => reason.value.includes(code)}
        onPressItem={toggle}
      />
      <FormTextField
        isAreaTex
        control={control}
        name="description"
        title="work.description"
        placeholder="work.enterHere"
        maxLength={MOST_LETTERS}
      />
    </View>
  )
}

const styles = StyleSheet.create({ fields: { gap: Spacing.XL } })
