import { memo } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { type AppLanguageCode, deviceHeight, deviceWidth } from '@/foundation/constants/AppConstants'
import { openLink } from '@/foundation/navigation/openLink'
import { getMeetingPlatformFromUrl } from '@/i18n/helpers/eventTimes'
import { showMedia } from '@/overlays/hosts/calls'
import SmartImage from '@/overlays/media/SmartImage'
import type { MeetingRoom } from '../../../model/EventDetail'
import { isMapLink } from '../../../model/isMapLink'
import { useQueryEventLocation } from '../../../queries/useQueryEventLocation'

type Shown = { eventId: string; currentLang: AppLanguageCode; defaultLang: AppLanguageCode }
type Props = Shown & { locations: MeetingRoom[] }

const openMap = (path: string) => showMedia([{ id: 'kalder-map', type: 'image', path }])

function MapLink({ address }: { address: string }) {
  if (!isMapLink(address)) return null
  return (
    <Touchable style={styles.link} onPress={() => openLink(address)}>
      <View style={styles.dot} />
      <BaseText variant="subtitle2" numberOfLines={1} textColor={Colors.primary} style={styles.address}>
        {getMeetingPlatformFromUrl(address)}
      </BaseText>
    </Touchable>
  )
}

function Room({ room, eventId, currentLang, defaultLang }: Shown & { room: MeetingRoom }) {
  const { data: way } = useQueryEventLocation(eventId, currentLang, defaultLang, room)
  const { locMap, urlMap } = room
  return (
    <View style={styles.room}>
      <BaseText variant="subtitle2" fontStyle="medium">
        {locMap}
      </BaseText>
      <BaseText variant="subtitle2">{way}</BaseText>
      {urlMap ? (
        <Touchable testID="event-floor-map" accessibilityLabel={locMap} onPress={() => openMap(urlMap)}>
          <SmartImage source={{ uri: urlMap }} resizeMode="cover" imageStyle={styles.map} />
        </Touchable>
      ) : null}
    </View>
  )
}

/** The meeting rooms of an event with directions and floor maps, and its links to the map service. */
export const LocationInfo = memo(function LocationInfo({ locations, ...shown }: Props) {
  return (
    <View style={styles.scene}>
      {locations.map((room, index) => {
        const { displayName = '', uniqueId } = room
        const key = uniqueId || index
        return displayName.startsWith('https://') ? (
          <MapLink key={key} address={displayName} />
        ) : (
          <Room key={key} {...shown} room={room} />
        )
      })}
    </View>
  )
})

const styles = StyleSheet.create({
  scene: { gap: Spacing.L, padding: Spacing.L },
  link: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  dot: {
    width: deviceWidth * 0.015,
    height: deviceWidth * 0.015,
    borderRadius: deviceWidth,
    backgroundColor: Colors.black_01,
  },
  address: { maxWidth: deviceWidth * 0.78 },
  room: { gap: Spacing.XXS },
  map: { width: '100%', height: deviceHeight * 0.25, marginTop: Spacing.XXS, borderRadius: Radius.S },
})
