import { dayjs } from '@/i18n/dayjs'
import type { Day } from './monthDays'

type DateTime = ReturnType<typeof dayjs>

const toMinute = (date: DateTime) => date.second(0).millisecond(0)

/** Combines the picked day with the time of `value`, or with the current time. */
export function withDay(day: Day, value?: string): DateTime {
  const time = dayjs(value || undefined)
  return toMinute(dayjs(day).hour(time.hour()).minute(time.minute()))
}

/** Combines the picked time with the day of `value`, or with today. */
export const withTime = (hour: number, minute: number, value?: string): DateTime =>
  toMinute(
    dayjs(value || undefined)
      .hour(hour)
      .minute(minute),
  )

/** Returns the bound that the date violates. A date equal to a bound is valid. */
export function brokenBound(date: DateTime, min?: string, max?: string): 'min' | 'max' | undefined {
  if (min && date.isBefore(min)) return 'min'
  if (max && date.isAfter(max)) return 'max'
  return undefined
}
