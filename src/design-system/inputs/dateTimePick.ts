import { dayjs } from '@/i18n/dayjs'
import type { Day } from './monthDays'

type DateTime = ReturnType<typeof dayjs>

const toMinute = (date: DateTime) => date.second(0).millisecond(0)

/** The picked day at the time of day chosen before, or at the present time. */
export function withDay(day: Day, value?: string): DateTime {
  const time = dayjs(value || undefined)
  return toMinute(dayjs(day).hour(time.hour()).minute(time.minute()))
}

/** The day chosen before, or today, at the picked time. */
export const withTime = (hour: number, minute: number, value?: string): DateTime =>
  toMinute(
    dayjs(value || undefined)
      .hour(hour)
      .minute(minute),
  )

/** Which bound the date breaks. A date on a bound breaks none. */
export function brokenBound(date: DateTime, min?: string, max?: string): 'min' | 'max' | undefined {
  if (min && date.isBefore(min)) return 'min'
  if (max && date.isAfter(max)) return 'max'
  return undefined
}
