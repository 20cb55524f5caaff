import type { Day } from '@/design-system/inputs/monthDays'

export type DayRange = { start?: Day; end?: Day }

/** A later day than the start ends the period; any other tap begins a new one. */
export function tapDay({ start, end }: DayRange, day: Day): DayRange {
  const isWhole = Boolean(end) && end !== start
  return start && !isWhole && day > start ? { start, end: day } : { start: day }
}
