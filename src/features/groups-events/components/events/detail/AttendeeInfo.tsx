import { memo } from 'react'
import { ScrollView, View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { EventTotalIcon } from '@/design-system/icons/EventTotalIcon'
import { Avatar } from '@/design-system/layout/Avatar'
import { SectionWithSeeAll } from '@/design-system/layout/SectionWithSeeAll'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Radius, Spacing } from '@/design-system/theme/tokens'
import { isOutsider } from '@/features/profiles'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { withoutCompanyMail } from '@/foundation/helpers/companyMail'
import { navigate } from '@/foundation/navigation/navigationService'
import type { TextKey } from '@/i18n/textKeys'
import type { AttendeeTab, EventAttendee, EventHost } from '../../../model/EventDetail'
import { AnswerIcon, useAnswerColor } from '../AnswerIcon'

type Props = { attendees: EventAttendee[]; hosts: EventHost[] }

const TILES: readonly [AttendeeTab, TextKey][] = [
  ['total', 'orvex.events.total'],
  ['accepted', 'orvex.events.accepted'],
  ['tentativelyAccepted', 'orvex.events.maybe'],
  ['declined', 'orvex.events.declined'],
  ['none', 'orvex.events.notResponded'],
]

function Host({ host }: { host: EventHost }) {
  const { domain, displayName, avatar, title, department } = host
  return (
    <Touchable
      disabled={isOutsider(host)}
      style={styles.host}
      // An organizer without a profile has an e-mail address as `domain`, but profiles need the account name.
      onPress={() => navigate('userDetail', { domain: withoutCompanyMail(domain) })}
    >
      <Avatar size={36} source={{ uri: avatar }} />
      <View style={styles.texts}>
        {displayName ? (
          <BaseText variant="subtitle2" fontStyle="medium" numberOfLines={2}>
            {displayName}
          </BaseText>
        ) : null}
        {title ? (
          <BaseText textColor={Colors.grey_05} numberOfLines={2}>
            {title}
          </BaseText>
        ) : null}
        {department ? (
          <BaseText textColor={Colors.grey_05} numberOfLines={2}>
            {department}
          </BaseText>
        ) : null}
      </View>
    </Touchable>
  )
}

type TileProps = { tile: AttendeeTab; title: TextKey; count: number; onPress: () => void }

function Tile({ tile, title, count, onPress }: TileProps) {
  const status = tile === 'total' ? undefined : tile
  const answerColor = useAnswerColor(status)
  return (
    <Touchable testID={`attendees-${tile}`} style={styles.tile} onPress={onPress}>
      {status ? (
        <AnswerIcon status={status} width={FontSize.XL} />
      ) : (
        <EventTotalIcon width={FontSize.XL} color={Colors.black_03} />
      )}
      <BaseText
        numberOfLines={2}
        textColor={status ? answerColor : Colors.black_03}
        multilangKey={title}
        style={styles.tileTitle}
      />
      <BaseText variant="subtitle2" fontStyle="medium">
        {count}
      </BaseText>
    </Touchable>
  )
}

/** The hosts of an event and the number of attendees by answer. */
export const AttendeeInfo = memo(function AttendeeInfo({ attendees, hosts }: Props) {
  const countOf = (tile: AttendeeTab) =>
    tile === 'total' ? attendees.length : attendees.filter(({ status }) => status === tile).length
  const showAttendees = (selectedPage?: AttendeeTab) =>
    navigate('eventAttendees', { attendees, selectedPage })
  return (
    <>
      <SectionWithSeeAll title="orvex.events.host" showSeeAllButton={false} style={styles.section}>
        {hosts.map((host, index) => (
          <Host key={host.userId || host.domain || index} host={host} />
        ))}
      </SectionWithSeeAll>
      <SectionWithSeeAll
        title="orvex.events.byStatus"
        headerStyle={styles.section}
        onSeeAll={() => showAttendees()}
      >
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
          {TILES.map(([tile, title]) => (
            <Tile
              key={tile}
              tile={tile}
              title={title}
              count={countOf(tile)}
              onPress={() => showAttendees(tile)}
            />
          ))}
        </ScrollView>
      </SectionWithSeeAll>
    </>
  )
})

const styles = StyleSheet.create({
  section: { paddingHorizontal: Spacing.L },
  host: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    paddingVertical: Spacing.S,
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.grey_10,
  },
  texts: { flex: 1 },
  tiles: { gap: Spacing.L, paddingHorizontal: Spacing.L },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.XXS,
    width: deviceWidth * 0.25,
    height: deviceWidth * 0.25,
    paddingHorizontal: Spacing.XXS,
    borderWidth: 0.5,
    borderColor: Colors.grey_10,
    borderRadius: Radius.S,
  },
  tileTitle: { textAlign: 'center' },
})
