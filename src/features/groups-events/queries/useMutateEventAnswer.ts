import { type Query, useMutation } from '@tanstack/react-query'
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

/** An event answers to more than one id, and a page may lie open under each. */
const everyCopyOf = ({ id }: EventDetail) => ({
  queryKey: eventQueryKeys.detail._def,
  predicate: ({ queryKey, state }: Query) =>
    queryKey.length === eventQueryKeys.detail(id).queryKey.length &&
    (state.data as EventDetail | undefined)?.id === id,
})

async function writeAnswer(answered: EventDetail, action: EventAction) {
  const { profile } = currentRootStore().userStore
  if (!profile) return
  const copies = everyCopyOf(answered)
  // An answer of the server from before would bring the old state back.
  await queryClient.cancelQueries(copies)
  const { userId, displayName, domain, avatar } = profile
  for (const [queryKey, event] of queryClient.getQueriesData<EventDetail>(copies)) {
    const next = event && withAnswer(event, { userId, displayName, domain, avatar }, statusAfter(action))
    if (next) updateEventDetailData(String(queryKey.at(-1)), next)
  }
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
      await writeAnswer(event, action === 'join' ? 'accept' : action)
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
