import { memo } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { EventDuration } from '@/design-system/events/EventDuration'
import { EventLocation } from '@/design-system/events/EventLocation'
import { EventOnlineUrl } from '@/design-system/events/EventOnlineUrl'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, FontSize, Radius, Spacing } from '@/design-system/theme/tokens'
import type { EventOverviewItem } from '@/features/feed'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { useMinuteOfReturn } from '@/foundation/hooks/useMinuteOfReturn'
import { eventContentIn } from '@/i18n/helpers/eventContent'
import { formatEventTime, isOnGoingEvent } from '@/i18n/helpers/eventTimes'
import { useLanguage } from '@/i18n/useLanguage'
import { AccentCard } from './AccentCard'
import { EventHome } from './EventHome'
import { EventInfoHorizontal } from './EventInfoHorizontal'
import { EventSuggestSearch } from './EventSuggestSearch'

export type EventCardProps = {
  data: EventOverviewItem
  onPress?: (event: EventOverviewItem) => void
  containerStyle?: StyleProp<ViewStyle>
  /** Omits the date, for lists in which all events are on the same day. */
  showTimeOnly?: boolean
}

const EventRow = memo(function EventCard({ data, onPress, containerStyle, showTimeOnly }: EventCardProps) {
  const { primary_1, primary } = useTheme()
  const language = useLanguage()
  useMinuteOfReturn()
  const { content, startEvent, endEvent, location } = data
  const shown = eventContentIn(content, language)
  return (
    <Touchable
      activeOpacity={0.7}
      testID="calendar-event"
      style={containerStyle}
      onPress={() => onPress?.(data)}
    >
      <AccentCard style={styles.card}>
        <View style={styles.top}>
          <BaseText
            numberOfLines={1}
            textColor={isOnGoingEvent(startEvent, endEvent) ? Colors.orange_03 : Colors.black_01}
            style={styles.time}
          >
            {formatEventTime(startEvent, endEvent, showTimeOnly)}
          </BaseText>
          <View style={[styles.chip, { backgroundColor: primary_1 }]}>
            <BaseText fontStyle="medium" numberOfLines={1} textColor={primary} style={styles.label}>
              {shown?.label || translate('orvex.events.meeting')}
            </BaseText>
          </View>
        </View>
        <BaseText variant="subtitle2" fontStyle="medium" numberOfLines={1}>
          {shown?.subject}
        </BaseText>
        <View style={styles.facts}>
          <EventDuration start={startEvent} end={endEvent} />
          <EventLocation rawLocation={location} />
          <EventOnlineUrl rawLocation={location} />
        </View>
      </AccentCard>
    </Touchable>
  )
})

/** An event in the calendar. Its static properties are the variants for other lists. */
export const EventCard = Object.assign(EventRow, {
  HomeEvent: EventHome,
  InfoHorizontal: EventInfoHorizontal,
  SuggestSearch: EventSuggestSearch,
  InfoVertical: () => null,
})

const styles = StyleSheet.create({
  card: { gap: Spacing.XS },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.XS },
  time: { flexShrink: 1, maxWidth: deviceWidth * 0.7 },
  chip: {
    flexShrink: 0,
    maxWidth: deviceWidth * 0.3,
    paddingHorizontal: Spacing.XS,
    paddingVertical: Spacing.XXXS,
    borderRadius: Radius.XS,
  },
  label: { fontSize: FontSize.S, lineHeight: 14 },
  facts: { flexDirection: 'row', gap: Spacing.XS },
})
