import type { TextKey } from '@/i18n/textKeys'
import type { EventAction } from '../api/EventApi'
import type { EventAttendee, EventDetail, EventResponseStatus } from './EventDetail'

/** The possible answers to an invitation, in display order. */
export const EVENT_ANSWERS = [
  { action: 'accept', status: 'accepted', title: 'orvex.events.accepted' },
  { action: 'maybe', status: 'tentativelyAccepted', title: 'orvex.events.maybe' },
  { action: 'decline', status: 'declined', title: 'orvex.events.declined' },
] as const satisfies { action: EventAction; status: EventResponseStatus; title: TextKey }[]

export const statusAfter = (action: EventAction): EventResponseStatus =>
  EVENT_ANSWERS.find((answer) => answer.action === action)?.status ?? 'none'

/** Returns the event with a person's answer. A person who was not invited is added to the attendees. */
export function withAnswer(event: EventDetail, person: EventAttendee, status: EventResponseStatus) {
  const isPerson = ({ userId, domain }: EventAttendee) => userId === person.userId || domain === person.domain
  const { attendees } = event
  return {
    ...event,
    attendees: attendees.some(isPerson)
      ? attendees.map((attendee) => (isPerson(attendee) ? { ...attendee, status } : attendee))
      : [...attendees, { ...person, status }],
  }
}
