import { useMutation } from '@tanstack/react-query'
import { queryClient } from '@/foundation/query/queryClient'
import { EarlierArrived, txWhyNotSent, useSendOnce } from '@/overlays/form/useSendOnce'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { EventInvite } from '../api/EventApi'
import type { EventDetail } from '../model/EventDetail'
import { EventServices } from '../services/EventServices'
import { eventQueryKeys } from './eventQueryKeys'

/** `before`: the people who were invited when the invitation was sent first. */
type Invitation = { inviteData: EventInvite; before: string[] }

/** Invites more people to an event. `onInvited` receives the invitation that the server has accepted. */
export function useMutateEventInvite(
  eventId: string,
  eventType: string,
  onInvited: (invitation: EventInvite) => void,
) {
  const { queryKey } = eventQueryKeys.detail(eventId)
  const invitedNow = () => {
    const { attendees = [], hosts = [] } = queryClient.getQueryData<EventDetail>(queryKey) ?? {}
    // The server can send hosts without an account.
    return [...attendees, ...hosts].map(({ domain }) => domain?.toLowerCase())
  }
  /** Fetches the event again, and returns whether the invitation has added all new people to it. */
  const hasArrived = async ({ inviteData, before }: Invitation) => {
    await queryClient.refetchQueries({ queryKey, exact: true }, { throwOnError: true })
    // Offline, `refetchQueries` resolves before the request is sent.
    if (queryClient.getQueryState(queryKey)?.fetchStatus === 'paused') throw new Error('Offline')
    const now = invitedNow()
    const added = [...inviteData.listDomains, ...inviteData.listExternalEmails]
      .map((domain) => domain.toLowerCase())
      .filter((domain) => !before.includes(domain))
    return added.length > 0 && added.every((domain) => now.includes(domain))
  }
  const sendOnce = useSendOnce(
    ({ inviteData }: Invitation) =>
      eventType === 'PERSONAL'
        ? EventServices.sendPersonalEventInvite({ eventId, inviteData })
        : EventServices.sendGroupEventInvite({ eventId, inviteData }),
    hasArrived,
    ({ inviteData }) => inviteData,
  )
  return useMutation({
    mutationFn: (inviteData: EventInvite) => sendOnce({ inviteData, before: invitedNow() }),
    onSuccess: (_, inviteData) => {
      onInvited(inviteData)
      showSnackBar({ txMessage: 'orvex.events.inviteSuccess' })
      // The event screen below this one still shows the old attendees.
      void queryClient.invalidateQueries({ queryKey, exact: true })
    },
    onError: (error) => {
      if (error instanceof EarlierArrived) onInvited((error.values as Invitation).inviteData)
      showSnackBar({ txMessage: txWhyNotSent(error, 'general.somethingWentWrong') })
    },
  })
}
