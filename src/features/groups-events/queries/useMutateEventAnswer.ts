import { type Query, useIsMutating, useMutation } from '@tanstack/react-query'
import { queryClient } from '@/foundation/query/queryClient'
import { currentRootStore } from '@/foundation/state/useStores'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { EventAction } from '../api/EventApi'
import type { EventDetail, EventResponseStatus } from '../model/EventDetail'
import { statusAfter, withAnswer } from '../model/eventAnswers'
import { askEvents, EventServices } from '../services/EventServices'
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

async function writeAnswer(answered: EventDetail, status: EventResponseStatus) {
  const { profile } = currentRootStore().userStore
  if (!profile) return
  const copies = everyCopyOf(answered)
  // An answer of the server from before would bring the old state back.
  await queryClient.cancelQueries(copies)
  const { userId, displayName, domain, avatar } = profile
  for (const [queryKey, event] of queryClient.getQueriesData<EventDetail>(copies)) {
    const next = event && withAnswer(event, { userId, displayName, domain, avatar }, status)
    if (next) updateEventDetailData(String(queryKey.at(-1)), next)
  }
}

const ANSWER = ['eventAnswer']

/** Whether an answer to the event is on its way, also for a page that was opened since. */
export const useIsAnswering = ({ id }: EventDetail) =>
  useIsMutating({
    mutationKey: ANSWER,
    predicate: ({ state }) => (state.variables as Answer | undefined)?.event.id === id,
  }) > 0

const statusOf = (action: Answer['action']) => statusAfter(action === 'join' ? 'accept' : action)

/** Sends the reader's answer to an event. Everything that shows it changes once the server has taken it. */
export function useMutateEventAnswer(eventId: string, groupId?: string) {
  const send = ({ event: { startEvent, endEvent, icalUId = '' }, action }: Answer) => {
    if (action === 'join') return EventServices.joinGroupEvent(eventId)
    return groupId
      ? EventServices.actionGroupEvent({ eventId, icalUId, actionType: action, startEvent, endEvent })
      : EventServices.actionPersonalEvent({ eventId, actionType: action })
  }
  /** What the server said may have been lost on its way back. */
  const hasArrived = async ({ action }: Answer) => {
    const { attendees } = groupId
      ? await askEvents.getGroupEventDetail(eventId, groupId)
      : await askEvents.getPersonalEventDetail(eventId)
    const { selfDomain } = currentRootStore().userStore
    return attendees.find(({ domain }) => domain === selfDomain)?.status === statusOf(action)
  }
  return useMutation({
    mutationKey: ANSWER,
    mutationFn: async (answer: Answer) => {
      try {
        await send(answer)
      } catch (error) {
        if (!(await hasArrived(answer))) throw error
      }
    },
    onSuccess: async (_, { event, action }) => {
      await writeAnswer(event, statusOf(action))
      if (action === 'decline') {
        removePersonalEvent((groupId ? event.icalUId : event.id) ?? '', event.startEvent)
      }
      // An event may be on several days, and one that was declined comes back.
      void queryClient.invalidateQueries({ queryKey: eventQueryKeys.personalEventByDate._def })
    },
    onError: (_, { event, action }) => {
      if (action === 'join') showSnackBar({ txMessage: 'general.somethingWentWrong' })
      void queryClient.invalidateQueries(everyCopyOf(event))
    },
  })
}
