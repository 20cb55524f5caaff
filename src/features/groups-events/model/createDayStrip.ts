import { dayjs } from '@/i18n/dayjs'

export type Day = ReturnType<typeof dayjs>

const DAYS = 60
const DAYS_BEFORE = 30

/**
 * The days around `today`, each at the current time of day: midnight may still be the day before in the
 * server's time zone.
 */
export function stripDaysOf(today: string): readonly Day[] {
  const now = dayjs(`${today}T${dayjs().format('HH:mm:ss')}`)
  return Array.from({ length: DAYS }, (_, i) => now.add(i - DAYS_BEFORE, 'day'))
}

/** The month (0 to 11) that most of the days belong to. On a tie, the lower number. */
export function monthOfMost(days: readonly Day[]): number | undefined {
  const counts = Array<number>(12).fill(0)
  for (const day of days) counts[day.month()]++
  return days.length ? counts.indexOf(Math.max(...counts)) : undefined
}

/** Stores the selected day and the month shown. Cells subscribe to it, so only changed cells re-render. */
export function createDayStrip(date: Day) {
  const listeners = new Set<() => void>()
  let state = { date, month: date.month() }
  const change = (next: typeof state) => {
    state = next
    for (const listener of listeners) listener()
  }
  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    mark: (day: Day) => change({ date: day, month: day.month() }),
    showMonth(month: number | undefined) {
      if (month !== undefined && month !== state.month) change({ ...state, month })
    },
  }
}

export type DayStrip = ReturnType<typeof createDayStrip>
