import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { EventDuration } from '@/design-system/events/EventDuration'
import { People } from '@/design-system/icons/People'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import { withoutCompanyMail } from '@/foundation/helpers/companyMail'
import { useMinuteOfReturn } from '@/foundation/hooks/useMinuteOfReturn'
import { navigate } from '@/foundation/navigation/navigationService'
import { useStores } from '@/foundation/state/useStores'
import type { EventContent } from '@/i18n/helpers/eventContent'
import { formatEventTime, isEndedEvent, isOnGoingEvent } from '@/i18n/helpers/eventTimes'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import { showBottomSheet } from '@/overlays/hosts/calls'
import type { EventDetail } from '../../../model/EventDetail'
import { type EventTimeStatus, endOf, getEventStatus } from '../../../model/getEventStatus'
import { useIsAnswering, useMutateEventAnswer } from '../../../queries/useMutateEventAnswer'
import { EventTime } from './EventTime'
import { JoinButton } from './JoinButton'
import { RenderLocation } from './RenderLocation'

type Props = {
  event: EventDetail
  content: EventContent
  /** The id from the route. It can differ from `event.id`, because an event has more than one id. */
  eventId: string
  groupId?: string
}

const STATUS: Record<EventTimeStatus, { color: string; label: TextKey }> = {
  Cancelled: { color: Colors.red_01, label: 'orvex.events.canceled' },
  InComing: { color: Colors.orange_06, label: 'orvex.events.comingSoon' },
  Ongoing: { color: Colors.green_03, label: 'orvex.events.onGoing' },
  Passed: { color: Colors.grey_05, label: 'orvex.events.past' },
}

const accountOf = (domain?: string) => withoutCompanyMail(domain).toLowerCase()

const Answer = observer(function Answer({ event, eventId, groupId }: Omit<Props, 'content'>) {
  const { selfDomain, profile } = useStores().userStore
  const { mutate } = useMutateEventAnswer(eventId, groupId)
  const isAnswering = useIsAnswering(event)
  const { hosts, attendees, type, organizer } = event
  // The organizer is never among the attendees, even if other people are the hosts.
  const hostAccounts = [organizer, ...hosts.map(({ domain }) => domain)].map(accountOf)
  const isHost = !!selfDomain && hostAccounts.includes(accountOf(selfDomain))
  const status = attendees.find(({ domain }) => domain === selfDomain)?.status ?? 'none'

  const press = () => {
    if (isHost) return navigate('eventInvite', { eventId, eventType: type })
    if (groupId && (status === 'none' || status === 'declined')) {
      return profile && mutate({ event, action: 'join' })
    }
    showBottomSheet('eventActionsSheet', {
      props: { currentStatus: status, onChooseAction: (action) => mutate({ event, action }) },
    })
  }
  return (
    <View style={styles.answer}>
      <JoinButton
        userStatus={status}
        eventType={type}
        isHost={isHost}
        isLoading={isAnswering}
        onPress={press}
      />
    </View>
  )
})

/** Time, title and places of an event, with the button for the user's answer. */
export function ContentInfoEventDetail({ event, content, eventId, groupId }: Props) {
  useLanguage()
  useMinuteOfReturn()
  const { startEvent, endEvent, locations = [], onlineMeeting } = event
  const { color, label } = STATUS[getEventStatus(event)]
  const accepted = event.attendees.filter(({ status }) => status === 'accepted').length
  return (
    <View style={styles.block}>
      <View style={styles.top}>
        <EventTime
          time={formatEventTime(startEvent, endEvent)}
          isOnGoing={isOnGoingEvent(startEvent, endEvent)}
        />
        <View style={styles.status}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <BaseText textColor={color} multilangKey={label} />
        </View>
      </View>
      <BaseText variant="subtitle1" fontStyle="medium" numberOfLines={3}>
        {content.subject}
      </BaseText>
      {event.isCancelled || isEndedEvent(endOf(event)) ? null : (
        <Answer event={event} eventId={eventId} groupId={groupId} />
      )}
      <EventDuration
        start={startEvent}
        end={endOf(event)}
        iconSize={FontSize.XXL}
        containerStyle={styles.fact}
        textStyle={styles.factText}
      />
      <View style={styles.fact}>
        <People width={FontSize.XXL} color={Colors.grey_05} />
        <BaseText variant="subtitle2" textColor={Colors.grey_05} testID="event-accepted">
          {accepted} {translate('orvex.events.accepted').toLowerCase()}
        </BaseText>
      </View>
      <RenderLocation rawLocation={locations} type="address" />
      <RenderLocation rawLocation={[...locations, { displayName: onlineMeeting }]} type="online-meeting" />
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: Spacing.M, padding: Spacing.L },
  top: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.M },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Spacing.XXS,
    height: 20,
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
  answer: { flexDirection: 'row' },
  fact: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS, width: 'auto' },
  factText: { fontSize: FontSize.MS, lineHeight: 20 },
})
