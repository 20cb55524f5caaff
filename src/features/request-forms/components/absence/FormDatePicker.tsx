import { memo, useState } from 'react'
import isEqual from 'react-fast-compare'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { MonthCalendar } from '@/design-system/inputs/MonthCalendar'
import { type Day, toDay } from '@/design-system/inputs/monthDays'
import { ErrorText } from '@/design-system/text/ErrorText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { formatDateMonthYearByAppLang } from '@/i18n/helpers/DateHelper'
import { useLanguage } from '@/i18n/useLanguage'
import type { DateRange } from '../../model/eform'
import { firstOpenDay } from '../../model/shifts'
import { DatePicker } from './DatePicker'

export type FormDatePickerProps = {
  value: DateRange
  onDateChange: (range: DateRange) => void
  isRequired?: boolean
  /** Translated text. */
  error?: string
  containerStyle?: StyleProp<ViewStyle>
}

type End = keyof DateRange

/** Changes one end of the range. Moves the other end too if the range would end before it starts. */
export const withDay = ({ from, to }: DateRange, end: End, day: Day): DateRange =>
  end === 'from' ? { from: day, to: day > to ? day : to } : { from: day < from ? day : from, to: day }

/** An input for a date range. The calendar opens below the two fields. */
export const FormDatePicker = memo(function FormDatePicker(props: FormDatePickerProps) {
  const { value, onDateChange, isRequired, error } = props
  const language = useLanguage()
  const [open, setOpen] = useState<End>()

  const field = (end: End) => (
    <DatePicker
      title={translate(`work.${end}`)}
      value={value[end]}
      isRequired={isRequired}
      isOpen={open === end}
      onPress={() => setOpen(open === end ? undefined : end)}
    />
  )
  return (
    <View style={props.containerStyle}>
      <View style={styles.fields}>
        {field('from')}
        {field('to')}
      </View>
      {error ? <ErrorText style={styles.error}>{error}</ErrorText> : null}
      {open ? (
        <View style={styles.calendar}>
          <MonthCalendar
            key={open}
            isFramed
            value={value[open]}
            firstShown={value[open]}
            minDate={firstOpenDay(toDay())}
            titleOf={(shown) => formatDateMonthYearByAppLang(shown, language.toLowerCase())}
            onPick={(day) => {
              setOpen(undefined)
              onDateChange(withDay(value, open, day))
            }}
          />
        </View>
      ) : null}
    </View>
  )
}, isEqual)

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', gap: Spacing.M },
  error: { marginTop: Spacing.XXS },
  calendar: { marginTop: Spacing.XS },
})
