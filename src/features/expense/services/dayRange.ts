import type { Day } from '@/design-system/inputs/monthDays'

export type DayRange = { start?: Day; end?: Day }

/**
 * The range after a tap on a day. A day after the start completes the range. Any other tap starts a new
 * range.
 */
export function tapDay({ start, end }: DayRange, day: Day): DayRange {
  const isWhole = Boolean(end) && end !== start
  return start && !isWhole && day > start ? { start, end: day } : { start: day }
}
