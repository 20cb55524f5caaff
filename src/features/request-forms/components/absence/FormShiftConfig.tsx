import { memo, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { ChevronDown } from '@/design-system/icons/ChevronDown'
import { ChevronRight } from '@/design-system/icons/ChevronRight'
import { RequiredStar } from '@/design-system/inputs/RequiredStar'
import { BaseText } from '@/design-system/text/BaseText'
import { ErrorText } from '@/design-system/text/ErrorText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { ShiftMap } from '../../model/eform'
import { countDays, getShiftStatus, type Half } from '../../model/shifts'
import { ShiftEditBox } from './ShiftEditBox'

export type FormShiftConfigProps = {
  value?: ShiftMap
  onChange: (days: ShiftMap) => void
  /** The part of each day that can be requested, according to the schedule. */
  originDays?: ShiftMap
  /** False: full days only. */
  isAllowEdit?: boolean
  isLoading?: boolean
  title: string
  isRequired?: boolean
  /** Translated text. While it is set, the total is 0 and the editor is hidden. */
  error?: string
  containerStyle?: StyleProp<ViewStyle>
}

const none: ShiftMap = {}

/** Shows how many days are requested, with an editor for the half days. */
export const FormShiftConfig = memo(function FormShiftConfig(props: FormShiftConfigProps) {
  const { value = none, originDays = none, isAllowEdit = true, isLoading = true, error, onChange } = props
  const { primary } = useTheme()
  const [isOpen, setIsOpen] = useState(false)
  const total = error ? 0 : countDays(value)
  const canEdit = total > 0

  const edit = (day: string, half: Half) =>
    onChange({ ...value, ...(value[day] && { [day]: getShiftStatus(value[day], half) }) })
  const ink = canEdit ? primary : Colors.grey_09
  return (
    <View style={props.containerStyle}>
      <View style={styles.row}>
        <BaseText variant="subtitle2" fontStyle="semi-bold" style={styles.title}>
          {props.title}
          {props.isRequired ? <RequiredStar /> : null}
        </BaseText>
        {isLoading ? (
          <LoadingCustom size={18} tintColor={primary} />
        ) : (
          <BaseText
            variant="subtitle2"
            fontStyle="medium"
            aria-live="polite"
            multilangKey="general.countDay"
            multilangOptions={{ count: total }}
          />
        )}
        <Touchable
          disabled={!canEdit}
          hitSlop={10}
          aria-expanded={isOpen && !error}
          style={styles.edit}
          onPress={() => setIsOpen(!isOpen)}
        >
          <BaseText variant="subtitle2" textColor={ink} multilangKey="work.editShift" />
          <View style={styles.arrow}>
            {isOpen && !error ? (
              <ChevronDown width={12} height={7} color={ink} />
            ) : (
              <ChevronRight width={7} height={12} color={ink} />
            )}
          </View>
        </Touchable>
      </View>
      {isOpen && !error ? (
        <ShiftEditBox data={value} originDay={originDays} isAllowEdit={isAllowEdit} onEdit={edit} />
      ) : null}
      {error ? <ErrorText style={styles.error}>{error}</ErrorText> : null}
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS, minHeight: 24 },
  title: { flexShrink: 1 },
  edit: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS, marginLeft: 'auto' },
  arrow: { width: 12, alignItems: 'center' },
  error: { marginTop: Spacing.XXS },
})
