import { dayjs } from '@/i18n/dayjs'

/** A day of the calendar, as "YYYY-MM-DD" in local time. */
export type Day = string

export const toDay = (date?: Parameters<typeof dayjs>[0]): Day => dayjs(date).format('YYYY-MM-DD')

/** Returns the weeks of the day's month, starting on Sunday. Days of other months are undefined. */
export function weeksOfMonth(day: Day): (Day | undefined)[][] {
  const first = dayjs(day).startOf('month')
  const before = first.day()
  const weeks = Math.ceil((before + first.daysInMonth()) / 7)
  return Array.from({ length: weeks }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => {
      const date = first.add(week * 7 + weekday - before, 'day')
      return date.month() === first.month() ? toDay(date) : undefined
    }),
  )
}

export const isWithin = (day: Day, minDate?: Day, maxDate?: Day) =>
  (!minDate || day >= minDate) && (!maxDate || day <= maxDate)
