import { useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Fading } from '@/design-system/feedback/Fading'
import { CalendarIcon } from '@/design-system/icons/CalendarIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import { DATE_TIME_LOCALE_FORMAT } from '@/foundation/constants/AppConstants'
import { dayjs } from '@/i18n/dayjs'
import { useLanguage } from '@/i18n/useLanguage'
import { CheckBox } from './CheckBox'
import { DateBox, HangingError } from './dateFieldParts'
import { brokenBound, withDay, withTime } from './dateTimePick'
import { MonthCalendar } from './MonthCalendar'
import { type Day, toDay } from './monthDays'
import { RequiredStar } from './RequiredStar'
import { TimePicker } from './TimePicker'

export type FormDateTimePickerProps = {
  labelDate?: string
  isRequired?: boolean
  value?: string
  /** Whether the check box is checked. Without this prop the field keeps its own state. */
  enabled?: boolean
  defaultEnabled?: boolean
  onEnabledChange?: (isEnabled: boolean) => void
  /** Earliest day of the calendar; today when not given. */
  minDate?: Day
  maxDate?: Day
  minDateTimeISO?: string
  maxDateTimeISO?: string
  minInvalidMessage?: string
  maxInvalidMessage?: string
  /** Called with an error message when the picked date or time is out of bounds. */
  onInvalidPick?: (message: string) => void
  onChange?: (dateTime: string) => void
  isDisable?: boolean
  error?: string
  inputStyle?: StyleProp<ViewStyle>
}

type Picker = 'date' | 'time'

/** Form field for a date and a time, which a check box enables and disables. */
export function FormDateTimePicker(props: FormDateTimePickerProps) {
  const { value, isDisable = false, inputStyle } = props
  const { primary } = useTheme()
  useLanguage()
  const [open, setOpen] = useState<Picker>()
  const [ownEnabled, setOwnEnabled] = useState(Boolean(props.defaultEnabled))
  const isOn = props.enabled ?? ownEnabled
  const isInactive = isDisable || !isOn
  if (isInactive && open) setOpen(undefined)

  const toggleEnabled = () => {
    if (props.enabled === undefined) setOwnEnabled(!isOn)
    props.onEnabledChange?.(!isOn)
  }
  const pick = (date: ReturnType<typeof dayjs>, format: string) => {
    const broken = brokenBound(date, props.minDateTimeISO, props.maxDateTimeISO)
    if (!broken) props.onChange?.(date.format(format))
    else if (broken === 'min')
      props.onInvalidPick?.(props.minInvalidMessage ?? translate('general.invalidStartDate'))
    else props.onInvalidPick?.(props.maxInvalidMessage ?? translate('general.invalidEndDate'))
  }
  const box = (picker: Picker, format: string) => {
    const isOpen = open === picker
    return (
      <Touchable
        disabled={isInactive}
        aria-expanded={isOpen}
        accessibilityLabel={[props.labelDate, value && dayjs(value).format(format)].filter(Boolean).join(' ')}
        style={picker === 'date' ? styles.date : styles.time}
        onPress={() => setOpen(isOpen ? undefined : picker)}
        testID={`${picker}-box`}
      >
        <DateBox isInactive={isInactive} style={[styles.box, isOpen && { borderColor: primary }, inputStyle]}>
          <BaseText variant="subtitle2" numberOfLines={1} style={styles.text}>
            {value && !isInactive ? dayjs(value).format(format) : ''}
          </BaseText>
          {picker === 'date' ? (
            <CalendarIcon width={FontSize.L} color={isOpen ? primary : Colors.placeholder} />
          ) : null}
        </DateBox>
      </Touchable>
    )
  }

  return (
    <View style={[inputStyle, isDisable && styles.untouchable]}>
      <View style={styles.label}>
        <BaseText textColor={Colors.placeholder}>
          {props.labelDate}
          {props.isRequired ? <RequiredStar /> : null}
        </BaseText>
        <CheckBox
          isSelected={isOn}
          disabled={isDisable}
          accessibilityLabel={props.labelDate}
          onPress={toggleEnabled}
        />
      </View>
      <View style={styles.boxes}>
        {box('date', DATE_TIME_LOCALE_FORMAT.common)}
        {box('time', DATE_TIME_LOCALE_FORMAT.time)}
      </View>
      <Fading isShown={open === 'date'}>
        <SizedBox height={Spacing.XS} />
        <MonthCalendar
          value={value && toDay(value)}
          firstShown={value && toDay(value)}
          minDate={props.minDate || toDay()}
          maxDate={props.maxDate}
          onPick={(day) => {
            setOpen(undefined)
            pick(withDay(day, value), 'YYYY-MM-DD HH:mm')
          }}
        />
      </Fading>
      <TimePicker
        isOpen={open === 'time'}
        value={value}
        onClose={() => setOpen(undefined)}
        onPick={({ hour, minute }) => pick(withTime(hour, minute, value), 'YYYY-MM-DDTHH:mm')}
      />
      <HangingError>{props.error}</HangingError>
    </View>
  )
}

const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
  label: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 8 },
  boxes: { flexDirection: 'row', gap: 10 },
  date: { flex: 2.25 },
  time: { flex: 1 },
  text: { flex: 1 },
  // Less padding than in a single date box, so that "20 tháng 12 năm 2031" keeps its year on the smallest
  // phone.
  box: { paddingHorizontal: Spacing.S, gap: Spacing.XXXS },
})
