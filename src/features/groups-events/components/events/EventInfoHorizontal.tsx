import { memo } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { EventDuration } from '@/design-system/events/EventDuration'
import { EventLocation } from '@/design-system/events/EventLocation'
import { EventOnlineUrl } from '@/design-system/events/EventOnlineUrl'
import { BaseText } from '@/design-system/text/BaseText'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { type DateInput, formatEventTime } from '@/i18n/helpers/eventTimes'
import { useLanguage } from '@/i18n/useLanguage'
import { EventThumbnail } from './EventThumbnail'

export type FoundEventProps = {
  /** URL of the cover image. */
  image?: string | null
  title?: string
  startEvent: DateInput
  endEvent: DateInput
  onPress?: () => void
}

/** An event among the results of a search. */
export const EventInfoHorizontal = memo(function EventInfoHorizontal(
  props: FoundEventProps & { location?: string },
) {
  const { image, title, startEvent, endEvent, location, onPress } = props
  useLanguage()
  return (
    <Touchable disabled={!onPress} style={styles.row} onPress={onPress}>
      <EventThumbnail image={image} side={SIDE} />
      <View style={styles.texts}>
        <BaseText numberOfLines={1} textColor={Colors.grey_05}>
          {formatEventTime(startEvent, endEvent)}
        </BaseText>
        <BaseText variant="subtitle2" fontStyle="medium" numberOfLines={1}>
          {title}
        </BaseText>
        <EventDuration start={startEvent} end={endEvent} iconSize={16} />
        {location ? (
          <>
            <EventLocation rawLocation={location} iconSize={16} />
            <EventOnlineUrl rawLocation={location} iconSize={16} />
          </>
        ) : null}
      </View>
    </Touchable>
  )
})

const SIDE = responsiveWidth(104)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  texts: { flex: 1, gap: Spacing.XXS },
})
