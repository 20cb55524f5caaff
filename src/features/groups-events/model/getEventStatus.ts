import { dayjs } from '@/i18n/dayjs'
import type { EventDetail } from './EventDetail'

export type EventTimeStatus = 'Cancelled' | 'InComing' | 'Ongoing' | 'Passed'

/** An event without an end time ends when it starts. */
export const endOf = ({ startEvent, endEvent }: Pick<EventDetail, 'startEvent' | 'endEvent'>) =>
  endEvent || startEvent

/** Compares whole hours: an event that starts later in the current hour is already "Ongoing". */
export function getEventStatus({
  isCancelled,
  startEvent,
  endEvent,
}: Pick<EventDetail, 'isCancelled' | 'startEvent' | 'endEvent'>): EventTimeStatus {
  if (isCancelled) return 'Cancelled'
  const now = dayjs()
  if (now.isBefore(startEvent, 'hour')) return 'InComing'
  return now.isAfter(endOf({ startEvent, endEvent }), 'hour') ? 'Passed' : 'Ongoing'
}
