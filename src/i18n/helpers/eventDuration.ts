import { dayjs } from '@/i18n/dayjs'
import type { DateInput } from './eventTimes'

type Units = { day: string; hour: string; minute: string }

const SHORT: Units = { day: 'd', hour: 'h', minute: "'" }

/** Formats an event's duration, such as 1d 2h05'. The space after the days stays when nothing follows. */
export function formatDuration(start: DateInput, end: DateInput, { day, hour, minute }: Units = SHORT) {
  const lasted = dayjs(end).diff(start, 'minute')
  // A day on which the clocks change has 23 or 25 hours, but still counts as one day.
  const byClock = lasted + dayjs(end).utcOffset() - dayjs(start).utcOffset()
  const minutes = Math.max(0, byClock < 1440 ? lasted : byClock) || 0
  const days = Math.floor(minutes / 1440)
  const hours = Math.floor(minutes / 60) % 24
  const rest = minutes % 60
  return [
    days > 0 && `${days}${day} `,
    hours > 0 && `${hours}${hour}`,
    rest > 0 && `${String(rest).padStart(2, '0')}${minute}`,
  ]
    .filter(Boolean)
    .join('')
}
