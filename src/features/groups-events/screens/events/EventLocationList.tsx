import { ScrollView, View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ChevronRight } from '@/design-system/icons/ChevronRight'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { linkIn } from '@/foundation/helpers/plainText'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { openLink } from '@/foundation/navigation/openLink'
import { getMeetingPlatformFromUrl } from '@/i18n/helpers/eventTimes'
import { EventLocationIcon, type LocationKind } from '../../components/events/detail/EventLocationIcon'
import type { EventPlace } from '../../model/EventDetail'

type Props = { route: { params?: { locations?: EventPlace[]; type: LocationKind } } }

/** All places or all online meetings of an event. */
export default function EventLocationList({ route }: Props) {
  const { locations = [], type = 'address' } = route.params ?? {}
  const { bottom } = useCustomInset()
  return (
    <ScrollView
      testID="event-location-list"
      style={styles.list}
      contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
    >
      {locations.map(({ displayName }) => {
        if (!displayName) return null
        const isLink = displayName.includes('https://')
        return (
          <Touchable
            key={displayName}
            accessibilityRole={isLink ? 'link' : 'none'}
            activeOpacity={isLink ? 0.6 : 1}
            style={styles.card}
            onPress={() => openLink(linkIn(displayName))}
          >
            <EventLocationIcon type={type} />
            <View style={isLink ? styles.link : styles.place}>
              <BaseText variant="subtitle2" numberOfLines={isLink ? 1 : undefined}>
                {getMeetingPlatformFromUrl(displayName)}
              </BaseText>
            </View>
            {isLink ? <ChevronRight width={20} color={Colors.grey_05} /> : null}
          </Touchable>
        )
      })}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: Colors.white_01 },
  content: { gap: Spacing.M, padding: Spacing.L },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.S,
    padding: Spacing.M,
    borderWidth: 1,
    borderColor: Colors.grey_10,
    borderRadius: Radius.S,
  },
  place: { flex: 1 },
  link: { flex: 1, maxWidth: '85%' },
})
