import { memo } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import { convertI18nToMoment } from '@/i18n/i18n'
import { useLanguage } from '@/i18n/useLanguage'
import type { Day } from '../../../model/createDayStrip'

type Props = { date: Day; isSelected: boolean; onDatePress: (date: Day) => void }

/** One day in the horizontal calendar. */
export const CalendarDateComponent = memo(function CalendarDateComponent(props: Props) {
  const { primary } = useTheme()
  const { date, isSelected, onDatePress } = props
  const day = date.locale(convertI18nToMoment(useLanguage()))
  return (
    <Touchable
      testID="calendar-day"
      accessibilityLabel={day.format('LL')}
      aria-pressed={isSelected}
      accessibilityState={{ selected: isSelected }}
      delayPressIn={0}
      style={styles.cell}
      onPress={() => onDatePress(date)}
    >
      <BaseText numberOfLines={1} textColor={isSelected ? primary : undefined}>
        {day.format('ddd')}
      </BaseText>
      <View style={[styles.circle, isSelected ? { backgroundColor: primary } : undefined]}>
        <BaseText
          variant="subtitle2"
          fontStyle="medium"
          textColor={isSelected ? Colors.white_01 : Colors.text}
        >
          {day.date()}
        </BaseText>
      </View>
    </Touchable>
  )
})

const styles = StyleSheet.create({
  cell: { alignItems: 'center', gap: Spacing.XXS, paddingVertical: Spacing.XS },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: FontSize.XXXL,
    height: FontSize.XXXL,
    borderRadius: FontSize.XXXL / 2,
  },
})
