import { useMutation } from '@tanstack/react-query'
import { queryClient } from '@/foundation/query/queryClient'
import { currentRootStore } from '@/foundation/state/useStores'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { EventAction } from '../api/EventApi'
import type { EventDetail } from '../model/EventDetail'
import { statusAfter, withAnswer } from '../model/eventAnswers'
import { EventServices } from '../services/EventServices'
import { eventQueryKeys, removePersonalEvent, updateEventDetailData } from './eventQueryKeys'

type Answer = {
  event: EventDetail
  /** "join" takes part in a group's event and accepts it at once. */
  action: EventAction | 'join'
}

async function writeAnswer(eventId: string, action: EventAction) {
  const { profile } = currentRootStore().userStore
  const { queryKey } = eventQueryKeys.detail(eventId)
  // An answer of the server from before would bring the old state back.
  await queryClient.cancelQueries({ queryKey, exact: true })
  const event = queryClient.getQueryData<EventDetail>(queryKey)
  if (!profile || !event) return
  const { userId, displayName, domain, avatar } = profile
  updateEventDetailData(
    eventId,
    withAnswer(event, { userId, displayName, domain, avatar }, statusAfter(action)),
  )
}

/** Sends the reader's answer to an event. Everything that shows it changes once the server has taken it. */
export const useMutateEventAnswer = (eventId: string, groupId?: string) =>
  useMutation({
    mutationFn: ({ event: { startEvent, endEvent, icalUId = '' }, action }: Answer) => {
      if (action === 'join') return EventServices.joinGroupEvent(eventId)
      return groupId
        ? EventServices.actionGroupEvent({ eventId, icalUId, actionType: action, startEvent, endEvent })
        : EventServices.actionPersonalEvent({ eventId, actionType: action })
    },
    onSuccess: async (_, { event, action }) => {
      await writeAnswer(eventId, action === 'join' ? 'accept' : action)
      if (action === 'decline') {
        removePersonalEvent((groupId ? event.icalUId : event.id) ?? '', event.startEvent)
      }
      // An event may be on several days, and one that was declined comes back.
      void queryClient.invalidateQueries({ queryKey: eventQueryKeys.personalEventByDate._def })
    },
    onError: (_, { action }) => {
      if (action === 'join') showSnackBar({ txMessage: 'general.somethingWentWrong' })
    },
  })
