import { useMutation } from '@tanstack/react-query'
import { queryClient } from '@/foundation/query/queryClient'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { EventInvite } from '../api/EventApi'
import { EventServices } from '../services/EventServices'
import { eventQueryKeys } from './eventQueryKeys'

/** Invites more people to an event. */
export const useMutateEventInvite = (eventId: string, eventType: string) =>
  useMutation({
    mutationFn: (inviteData: EventInvite) =>
      eventType === 'PERSONAL'
        ? EventServices.sendPersonalEventInvite({ eventId, inviteData })
        : EventServices.sendGroupEventInvite({ eventId, inviteData }),
    onSuccess: () => {
      showSnackBar({ txMessage: 'orvex.events.inviteSuccess' })
      // The event screen below this one still shows the old attendees.
      void queryClient.invalidateQueries({ queryKey: eventQueryKeys.detail(eventId).queryKey, exact: true })
    },
    onError: () => showSnackBar({ txMessage: 'general.somethingWentWrong' }),
  })
