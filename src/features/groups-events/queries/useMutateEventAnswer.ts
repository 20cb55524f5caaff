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
  /** "join" adds the user to a group event and accepts it in one request. */
  action: EventAction | 'join'
}

/** Matches all cache entries of an event: it has more than one id, and a screen may be open for each. */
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
  // The response to a request that is already in flight would restore the old answer.
  await queryClient.cancelQueries(copies)
  const { userId, displayName, domain, avatar } = profile
  for (const [queryKey, event] of queryClient.getQueriesData<EventDetail>(copies)) {
    const next = event && withAnswer(event, { userId, displayName, domain, avatar }, status)
    if (next) updateEventDetailData(String(queryKey.at(-1)), next)
  }
}

const ANSWER = ['eventAnswer']

/** Whether an answer to the event is being sent, including one sent before this screen was opened. */
export const useIsAnswering = ({ id }: EventDetail) =>
  useIsMutating({
    mutationKey: ANSWER,
    predicate: ({ state }) => (state.variables as Answer | undefined)?.event.id === id,
  }) > 0

const statusOf = (action: Answer['action']) => statusAfter(action === 'join' ? 'accept' : action)

/** Sends the user's answer to an event. The caches are updated after the server has accepted the answer. */
export function useMutateEventAnswer(eventId: string, groupId?: string) {
  const send = ({ event: { startEvent, endEvent, icalUId = '' }, action }: Answer) => {
    if (action === 'join') return EventServices.joinGroupEvent(eventId)
    return groupId
      ? EventServices.actionGroupEvent({ eventId, icalUId, actionType: action, startEvent, endEvent })
      : EventServices.actionPersonalEvent({ eventId, actionType: action })
  }
  /** Asks the server whether it has saved the answer, because only its response may have been lost. */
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
      // The event may last several days, and a declined event that is accepted again returns to the calendar.
      void queryClient.invalidateQueries({ queryKey: eventQueryKeys.personalEventByDate._def })
    },
    onError: (_, { event, action }) => {
      if (action === 'join') showSnackBar({ txMessage: 'general.somethingWentWrong' })
      void queryClient.invalidateQueries(everyCopyOf(event))
    },
  })
}
