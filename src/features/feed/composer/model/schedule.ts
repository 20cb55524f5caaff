import { dayjs } from '@/i18n/dayjs'
import type { TextKey } from '@/i18n/textKeys'

type DateTime = ReturnType<typeof dayjs>

/** The format of the dates in the form, in local time. */
export const FIELD_FORMAT = 'YYYY-MM-DD HH:mm'
const PAYLOAD_FORMAT = 'YYYY-MM-DDTHH:mm:ss'

export const toField = (date: DateTime | string) => dayjs(date).format(FIELD_FORMAT)
export const toApiDateTime = (field: string) => dayjs(field).format(PAYLOAD_FORMAT)

const endOfDay = (date: DateTime) => date.hour(23).minute(59).second(0).millisecond(0)
const later = (a: DateTime, b: DateTime) => (a.isAfter(b) ? a : b)

export type SuggestedStart = { label: TextKey; count?: number; date: string }

/** The limits, defaults and suggestions of the form. They stay the same while the screen is open. */
export function createBounds(opened: DateTime) {
  const inAnHour = opened.add(1, 'hour').second(0).millisecond(0)
  const weekday = inAnHour.day() || 7
  const isEarlyInWeek = weekday <= 4
  const suggestions: SuggestedStart[] = [
    { label: 'general.tomorrow', date: toField(inAnHour.add(1, 'day')) },
    { label: 'general.nextDays', count: 2, date: toField(inAnHour.add(2, 'day')) },
    {
      label: isEarlyInWeek ? 'general.weekend' : 'general.nextWeekend',
      date: toField(inAnHour.add((isEarlyInWeek ? 7 : 14) - weekday, 'day')),
    },
  ]
  return {
    opened: toField(opened),
    defaultStart: toField(inAnHour),
    // Late in the evening, the default start is on the next day, so the end must be on that day, too.
    defaultEnd: toField(endOfDay(inAnHour)),
    firstDay: opened.format('YYYY-MM-DD'),
    lastDay: opened.add(3, 'month').format('YYYY-MM-DD'),
    suggestions,
  }
}

/** The earliest end: one minute after the start, and not in the past. */
export const calcMinEnd = (start: string, now: DateTime) => later(dayjs(start).add(1, 'minute'), now)

/** Returns the end for a new start. It is never before the end of the day on which the post starts. */
export function endAfterStart(start: string, end: string, now: DateTime) {
  const floor = later(endOfDay(dayjs(start)), calcMinEnd(start, now))
  return dayjs(end).isBefore(floor) ? toField(floor) : end
}
