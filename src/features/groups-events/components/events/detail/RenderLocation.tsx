import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ChevronRight } from '@/design-system/icons/ChevronRight'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { linkIn } from '@/foundation/helpers/plainText'
import { navigate } from '@/foundation/navigation/navigationService'
import { openLink } from '@/foundation/navigation/openLink'
import { getMeetingPlatformFromUrl, isMeetingLink } from '@/i18n/helpers/eventTimes'
import type { EventPlace } from '../../../model/EventDetail'
import { EventLocationIcon, type LocationKind } from './EventLocationIcon'

type Props = { rawLocation?: EventPlace[]; type: LocationKind }

/** The location names of one kind without duplicates: the same online meeting often occurs twice. */
function namesOf({ rawLocation, type }: Props) {
  const names = (Array.isArray(rawLocation) ? rawLocation : []).flatMap((place) => {
    const name = typeof place?.displayName === 'string' ? place.displayName : ''
    const packed = name.replace(/\s/g, '')
    return packed && isMeetingLink(packed) === (type === 'online-meeting') ? [name] : []
  })
  return [...new Set(names)]
}

/** The location of an event on one line. If there are several, a press opens the list of them. */
export const RenderLocation = memo(function RenderLocation(props: Props) {
  const { primary } = useTheme()
  const { type } = props
  const names = namesOf(props)
  const [first] = names
  if (!first) return null
  const isOnlyLink = names.length === 1 && first.includes('https://')
  const open = () =>
    isOnlyLink
      ? openLink(linkIn(first))
      : navigate('eventLocationList', { locations: names.map((displayName) => ({ displayName })), type })
  return (
    <Touchable
      testID={`event-${type}`}
      disabled={names.length === 1 && !isOnlyLink}
      style={styles.row}
      onPress={open}
    >
      <EventLocationIcon type={type} />
      <BaseText
        variant="subtitle2"
        numberOfLines={1}
        style={[styles.name, isOnlyLink ? { color: primary } : undefined]}
      >
        {names.length === 1 && !isOnlyLink ? first : getMeetingPlatformFromUrl(first)}
      </BaseText>
      {names.length > 1 ? (
        <View style={styles.more}>
          <BaseText variant="subtitle2" textColor={Colors.grey_05}>
            +{names.length - 1}
          </BaseText>
          <ChevronRight width={16} color={Colors.grey_05} />
        </View>
      ) : null}
    </Touchable>
  )
}, isEqual)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  name: { flexShrink: 1, maxWidth: deviceWidth * 0.78, color: Colors.grey_05 },
  more: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
})
