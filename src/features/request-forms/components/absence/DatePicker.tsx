import { memo } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CalendarIcon } from '@/design-system/icons/CalendarIcon'
import { RequiredStar } from '@/design-system/inputs/RequiredStar'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, FontSize, Radius, Spacing } from '@/design-system/theme/tokens'
import { DATE_TIME_LOCALE_FORMAT } from '@/foundation/constants/AppConstants'
import { dayjs } from '@/i18n/dayjs'
import { useLanguage } from '@/i18n/useLanguage'

type Props = {
  title: string
  value: string
  isRequired?: boolean
  isOpen?: boolean
  onPress: () => void
}

/** The field for the first or last day of a date range. */
export const DatePicker = memo(function DatePicker({ title, value, isRequired, isOpen, onPress }: Props) {
  const { primary } = useTheme()
  useLanguage()
  const date = dayjs(value).format(DATE_TIME_LOCALE_FORMAT.common)
  return (
    <Touchable
      accessibilityLabel={`${title}, ${date}`}
      aria-expanded={isOpen}
      style={styles.field}
      onPress={onPress}
    >
      <BaseText variant="subtitle2" fontStyle="semi-bold">
        {title}
        {isRequired ? <RequiredStar /> : null}
      </BaseText>
      <View style={[styles.box, isOpen && { borderColor: primary }]}>
        <CalendarIcon width={FontSize.LS} color={Colors.placeholder} />
        {/* Two lines: some languages need many letters for a date. */}
        <BaseText variant="subtitle2" numberOfLines={2} style={styles.date}>
          {date}
        </BaseText>
      </View>
    </Touchable>
  )
})

const styles = StyleSheet.create({
  field: { flex: 1 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XXS,
    height: 46,
    marginTop: Spacing.XS,
    paddingHorizontal: Spacing.XS,
    borderWidth: 1,
    borderColor: Colors.grey_10,
    borderRadius: Radius.S,
  },
  date: { flex: 1, fontSize: 13, lineHeight: 16 },
})
