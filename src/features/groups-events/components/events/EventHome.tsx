import { memo } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import type { EventOverviewItem } from '@/features/feed'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { withoutCompanyMail } from '@/foundation/helpers/companyMail'
import { useMinuteOfReturn } from '@/foundation/hooks/useMinuteOfReturn'
import { dayjs } from '@/i18n/dayjs'
import { eventContentIn } from '@/i18n/helpers/eventContent'
import { formatDuration } from '@/i18n/helpers/eventDuration'
import { useLanguage } from '@/i18n/useLanguage'
import { AccentCard } from './AccentCard'

export type EventHomeProps = {
  data: EventOverviewItem
  onPress?: (event: EventOverviewItem) => void
  containerStyle?: StyleProp<ViewStyle>
}

const isMidnight = (time?: string) => !!time?.includes('T00:00:00')

/** A row of an agenda: start time and duration on the left, the event on the right. */
export const EventHome = memo(function EventHome({ data, onPress, containerStyle }: EventHomeProps) {
  const language = useLanguage()
  useMinuteOfReturn()
  const { content, startEvent, endEvent, location, organizer } = data
  const start = dayjs(startEvent)
  const isPassed = dayjs(endEvent).isBefore(dayjs())
  const color = isPassed ? Colors.fg_subtitle : Colors.black_03
  const words = {
    day: ` ${translate('general.day')}`,
    // A zero-width space allows a line break here. Without it the narrow column breaks within the minutes.
    hour: `${translate('general.hour')}\u200b`,
    minute: ` ${translate('general.minutes')}`,
  }
  return (
    <Touchable
      activeOpacity={0.7}
      testID="event-agenda-row"
      style={[styles.row, containerStyle]}
      onPress={() => onPress?.(data)}
    >
      <View style={styles.time}>
        {isMidnight(startEvent) && isMidnight(endEvent) ? (
          <BaseText fontStyle="medium" textColor={color} multilangKey="general.allDay" />
        ) : (
          <>
            <BaseText variant="subtitle2" fontStyle="medium" textColor={color}>
              {/* An event that began on an earlier day also needs its weekday. */}
              {start.format(start.isSame(dayjs(), 'day') ? 'H:mm' : 'ddd H:mm')}
            </BaseText>
            <BaseText textColor={Colors.fg_subtitle} style={styles.duration}>
              {formatDuration(startEvent, endEvent, words)}
            </BaseText>
          </>
        )}
      </View>
      <AccentCard isFaded={isPassed} style={styles.card}>
        <BaseText variant="subtitle2" fontStyle="medium" numberOfLines={1}>
          {eventContentIn(content, language)?.subject}
        </BaseText>
        <BaseText numberOfLines={1} textColor={color}>
          {location || 'Online'}
        </BaseText>
        <BaseText numberOfLines={1} textColor={color}>
          {withoutCompanyMail(organizer)}
        </BaseText>
      </AccentCard>
    </Touchable>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.S },
  // On the smallest phones, 12% of the width is too narrow for "20:20".
  time: { width: Math.max(42, deviceWidth * 0.12), paddingTop: Spacing.M },
  duration: { fontSize: FontSize.S, lineHeight: 14 },
  card: { flex: 1, gap: Spacing.XXS },
})
