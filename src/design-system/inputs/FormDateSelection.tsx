import { useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Fading } from '@/design-system/feedback/Fading'
import { CalendarIcon } from '@/design-system/icons/CalendarIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import { DATE_TIME_LOCALE_FORMAT } from '@/foundation/constants/AppConstants'
import { dayjs } from '@/i18n/dayjs'
import { formatDateMonthYearByAppLang } from '@/i18n/helpers/DateHelper'
import { useLanguage } from '@/i18n/useLanguage'
import { DateBox, HangingError } from './dateFieldParts'
import { MonthCalendar } from './MonthCalendar'
import { type Day, toDay } from './monthDays'
import { RequiredStar } from './RequiredStar'

export type FormDateSelectionProps = {
  title?: string
  isRequired?: boolean
  placeholder?: string
  value?: Day
  /** Format of the chosen day. Defaults to the long date. */
  displayFormat?: string
  /** Today when not given. */
  minDate?: Day
  /** Allows days before today if there is no `minDate`. */
  disableDefaultMinDate?: boolean
  maxDate?: Day
  isDisable?: boolean
  error?: string
  inputStyle?: StyleProp<ViewStyle>
  onChange?: (day: Day) => void
}

/** Form field for a date, with a calendar that opens below it. */
export function FormDateSelection(props: FormDateSelectionProps) {
  const {
    title,
    placeholder,
    value,
    displayFormat = DATE_TIME_LOCALE_FORMAT.common,
    isDisable = false,
  } = props
  const language = useLanguage()
  const [isOpen, setIsOpen] = useState(false)
  const minDate = props.minDate || (props.disableDefaultMinDate ? undefined : toDay())
  const showsDate = Boolean(value || !placeholder)

  return (
    <View style={[props.inputStyle, isDisable && styles.untouchable]}>
      <Touchable disabled={isDisable} aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)}>
        {title ? (
          <BaseText variant="subtitle2" fontStyle="medium" style={styles.title}>
            {title}
            {props.isRequired ? <RequiredStar /> : null}
          </BaseText>
        ) : null}
        <DateBox isInactive={isDisable} style={props.inputStyle}>
          <BaseText
            variant="subtitle2"
            numberOfLines={1}
            textColor={showsDate ? undefined : Colors.grey_05}
            style={styles.text}
          >
            {showsDate ? dayjs(value || undefined).format(displayFormat) : placeholder}
          </BaseText>
          <CalendarIcon width={FontSize.XL} color={Colors.placeholder} />
        </DateBox>
        <HangingError>{props.error}</HangingError>
      </Touchable>
      <Fading isShown={isOpen}>
        <SizedBox height={Spacing.XS} />
        <MonthCalendar
          isFramed
          value={value}
          firstShown={value || minDate}
          minDate={minDate}
          maxDate={props.maxDate}
          titleOf={(shown) => formatDateMonthYearByAppLang(shown, language.toLowerCase())}
          onPick={(day) => {
            props.onChange?.(day)
            setIsOpen(false)
          }}
        />
      </Fading>
    </View>
  )
}

const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
  title: { marginBottom: Spacing.XS },
  text: { flex: 1 },
})
