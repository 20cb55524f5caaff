import { dayjs } from '@/i18n/dayjs'

export type Day = ReturnType<typeof dayjs>

const DAYS = 60
const DAYS_BEFORE = 30

/** The day on which the module was loaded. The list of days is not rebuilt while the app runs. */
const FIRST_DAY = dayjs()

export const STRIP_DAYS: readonly Day[] = Array.from({ length: DAYS }, (_, i) =>
  FIRST_DAY.add(i - DAYS_BEFORE, 'day'),
)

export const stripIndexOf = (date: Day) => STRIP_DAYS.findIndex((day) => day.isSame(date, 'day'))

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
