import { memo, useMemo } from 'react'
import isEqual from 'react-fast-compare'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { images } from '@/design-system/assets/images'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Marker } from '@/design-system/icons/Marker'
import { VideoIcon } from '@/design-system/icons/VideoIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import {
  formatEventTime,
  getMeetingPlatformFromUrl,
  isOnGoingEvent,
} from '@/foundation/helpers/native/eventTimes'
import { useLanguage } from '@/i18n/useLanguage'
import type { MediaItem } from '@/overlays/hosts/types'
import HandleThumbnailImage from '@/overlays/media/HandleThumbnailImage'
import type { EventOverviewItem } from '../model/attachments'

export type EventOverviewProps = {
  data: EventOverviewItem
  lang: string
  onPress?: () => void
  /** Of the card and its cover. */
  maxWidth?: number
  borderRadius?: number
  containerStyle?: StyleProp<ViewStyle>
}

/** The places of an event and its online addresses, which share one text. */
function placesOf(location: unknown) {
  const entries = String(location ?? '')
    .split(';')
    .map((entry) => entry.trim())
    .filter(Boolean)
  const isOnline = (entry: string) => entry.includes('https://')
  return { rooms: entries.filter((entry) => !isOnline(entry)), links: entries.filter(isOnline) }
}

/** Every cover takes the shape of the picture that stands in for a missing one. */
const COVER_SHAPE = { width: 1125, height: 633 }

const withRest = (first: string, { length }: string[]) => (length > 1 ? `${first} +${length - 1}` : first)

/** The large card of an event: cover, time, subject and place. */
export const EventOverview = memo(function EventOverview(props: EventOverviewProps) {
  useLanguage()
  const { data, lang, onPress, maxWidth, borderRadius } = props
  const { content, startEvent, endEvent, location } = data
  const shown = content[lang] ?? Object.values(content)[0]
  const cover = shown?.cover ?? ''
  const pictures = useMemo(
    (): MediaItem[] => [{ type: 'image', path: cover, localAsset: images.eventDetail, ...COVER_SHAPE }],
    [cover],
  )
  const { rooms, links } = placesOf(location)
  const isRunning = isOnGoingEvent(startEvent, endEvent)
  return (
    <Touchable
      activeOpacity={0.8}
      disabled={!onPress}
      testID="event-card"
      style={[styles.card, { maxWidth, borderRadius }, props.containerStyle]}
      onPress={onPress}
    >
      <HandleThumbnailImage mediaList={pictures} maxWidth={maxWidth} />
      <View style={styles.badge}>
        <BaseText fontStyle="medium" style={styles.badgeText}>
          {shown?.label || translate('orvex.events.meeting')}
        </BaseText>
      </View>
      <View style={styles.body}>
        <BaseText textColor={isRunning ? Colors.orange_03 : Colors.grey_05}>
          {formatEventTime(startEvent, endEvent)}
        </BaseText>
        <BaseText variant="subtitle2" fontStyle="medium">
          {shown?.subject}
        </BaseText>
        {rooms.length || links.length ? (
          <View style={styles.places}>
            {rooms.length ? (
              <View style={styles.place}>
                <Marker width={16} color={Colors.grey_05} />
                <BaseText textColor={Colors.grey_05} numberOfLines={1} style={styles.placeName}>
                  {withRest(rooms[0], rooms)}
                </BaseText>
              </View>
            ) : null}
            {links.length ? (
              <View style={styles.place}>
                <VideoIcon width={16} color={Colors.grey_05} />
                <BaseText textColor={Colors.grey_05} numberOfLines={1} style={styles.placeName}>
                  {withRest(getMeetingPlatformFromUrl(links[0]), links)}
                </BaseText>
              </View>
            ) : null}
          </View>
        ) : null}
      </View>
    </Touchable>
  )
}, isEqual)

const styles = StyleSheet.create((theme) => ({
  card: { overflow: 'hidden', borderWidth: 0.5, borderColor: Colors.border },
  badge: {
    position: 'absolute',
    top: Spacing.L,
    right: 0,
    paddingHorizontal: Spacing.XS,
    paddingVertical: Spacing.XXS,
    borderTopLeftRadius: 5,
    borderBottomLeftRadius: 5,
    borderWidth: 0.5,
    borderColor: Colors.white_01,
    backgroundColor: theme.primary_1,
  },
  badgeText: { color: theme.primary },
  body: { gap: Spacing.XXS, padding: Spacing.M },
  places: { flexDirection: 'row', gap: Spacing.M },
  place: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS, flexShrink: 1 },
  placeName: { flexShrink: 1 },
}))
