import { type Day, toDay } from '@/design-system/inputs/monthDays'
import { dayjs } from '@/i18n/dayjs'
import type { ShiftMap } from './eform'

export type Half = 'morning' | 'afternoon'

const OTHER: Record<Half, Half> = { morning: 'afternoon', afternoon: 'morning' }

export const holdsHalf = (shift: string | undefined, half: Half) => shift === 'full' || shift === half

/** The new shift of a day after the check box of one half was pressed. */
export function getShiftStatus(current: string, half: Half) {
  if (current === 'full') return OTHER[half]
  if (current === half) return 'unknown'
  if (current === OTHER[half]) return 'full'
  return current === 'unknown' ? half : current
}

const WORTH: Record<string, number> = { full: 1, morning: 0.5, afternoon: 0.5 }

export const countDays = (days: ShiftMap) =>
  Object.values(days).reduce((total, shift) => total + (WORTH[shift] ?? 0), 0)

/** The first day that can still be requested. Attendance periods end on the 25th; past ones are closed. */
export function firstOpenDay(today: Day): Day {
  const date = dayjs(today)
  return toDay((date.date() >= 26 ? date : date.subtract(1, 'month')).date(26))
}
