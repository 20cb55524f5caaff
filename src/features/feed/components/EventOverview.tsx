import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { EventDuration } from '@/design-system/events/EventDuration'
import { EventLocation } from '@/design-system/events/EventLocation'
import { EventOnlineUrl } from '@/design-system/events/EventOnlineUrl'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useMinuteOfReturn } from '@/foundation/hooks/useMinuteOfReturn'
import { eventContentIn } from '@/i18n/helpers/eventContent'
import { formatEventTime, isOnGoingEvent } from '@/i18n/helpers/eventTimes'
import { useLanguage } from '@/i18n/useLanguage'
import type { EventOverviewItem } from '../model/attachments'
import { EventCover } from './EventCover'

export type EventOverviewProps = {
  data: EventOverviewItem
  lang: string
  onPress?: () => void
  /** The maximum width of the card and its cover. */
  maxWidth?: number
  borderRadius?: number
  containerStyle?: StyleProp<ViewStyle>
}

/** The large card of an event: cover, time, subject and place. */
export const EventOverview = memo(function EventOverview(props: EventOverviewProps) {
  useLanguage()
  useMinuteOfReturn()
  const { data, lang, onPress, maxWidth, borderRadius } = props
  const { content, startEvent, endEvent, location } = data
  const shown = eventContentIn(content, lang)
  const isRunning = isOnGoingEvent(startEvent, endEvent)
  return (
    <Touchable
      activeOpacity={0.8}
      disabled={!onPress}
      testID="event-card"
      style={[styles.card, { maxWidth, borderRadius }, props.containerStyle]}
      onPress={onPress}
    >
      <EventCover content={shown} maxWidth={maxWidth} />
      <View style={styles.body}>
        <BaseText textColor={isRunning ? Colors.orange_03 : Colors.grey_05}>
          {formatEventTime(startEvent, endEvent)}
        </BaseText>
        <BaseText variant="subtitle2" fontStyle="medium" numberOfLines={3}>
          {shown?.subject}
        </BaseText>
        <View style={styles.facts}>
          <EventDuration start={startEvent} end={endEvent} />
          <EventLocation rawLocation={location} />
          <EventOnlineUrl rawLocation={location} />
        </View>
      </View>
    </Touchable>
  )
}, isEqual)

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderWidth: 0.5, borderColor: Colors.border },
  body: { gap: Spacing.XXS, padding: Spacing.M },
  facts: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.XS },
})
