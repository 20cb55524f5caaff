import { dayjs } from '@/i18n/dayjs'

export type MonthRange = { start: Date; end?: Date }

/** From the first instant of the first month to the last instant of the last one, as the device's clock has it. */
export const wholeMonths = ({ start, end = start }: MonthRange) => ({
  start: dayjs(start).startOf('month').toDate(),
  end: dayjs(end).endOf('month').toDate(),
})

/** The same number of months, earlier or later. Without a range, this month counts as one. */
export function shiftMonths(start: Date | undefined, end: Date | undefined, months: number) {
  const move = (time?: Date) => dayjs(time).startOf('month').add(months, 'month').toDate()
  return wholeMonths({ start: move(start), end: move(end) })
}

export type MonthMark = 'starting' | 'rangeStart' | 'ending' | 'selected' | 'unknown'

const monthOf = (time?: Date) => time && dayjs(time).startOf('month').valueOf()

/** How a month looks in the calendar while a range is chosen. */
export function markOf(cell: Date, range: MonthRange): MonthMark {
  const month = monthOf(cell)!
  const start = monthOf(range.start)!
  const end = monthOf(range.end)
  if (month === start && (end === undefined || end === start)) return 'starting'
  if (end === undefined) return 'unknown'
  if (month === start) return 'rangeStart'
  if (month === end) return 'ending'
  return month > start && month < end ? 'selected' : 'unknown'
}

export type MonthChoice = MonthRange & {
  /** Which end the last tap has set. */
  prevStep: 'start' | 'end'
  /** A whole range was handed in, and nothing has been tapped yet. */
  isFirstInteraction: boolean
}

/** The range after a tap on a month. */
export function tapMonth(choice: MonthChoice, tapped: Date): MonthChoice {
  const month = monthOf(tapped)!
  const start = monthOf(choice.start)!
  const end = monthOf(choice.end)
  const anew: MonthChoice = {
    start: new Date(month),
    end: undefined,
    prevStep: 'start',
    isFirstInteraction: false,
  }

  if (choice.isFirstInteraction) return anew
  if (end !== undefined && (month < start || month > end)) return anew
  if (month <= start) return anew
  if (choice.prevStep === 'start') return { ...choice, end: new Date(month), prevStep: 'end' }
  return month === end ? anew : choice
}
