import { dayjs } from '@/i18n/dayjs'

export type MonthRange = { start: Date; end?: Date }

/** Extends the range to whole months: from the start of the first to the end of the last, in local time. */
export const wholeMonths = ({ start, end = start }: MonthRange) => ({
  start: dayjs(start).startOf('month').toDate(),
  end: dayjs(end).endOf('month').toDate(),
})

/** Moves the range by `months`. Without a range, starts from the current month. */
export function shiftMonths(start: Date | undefined, end: Date | undefined, months: number) {
  const move = (time?: Date) => dayjs(time).startOf('month').add(months, 'month').toDate()
  return wholeMonths({ start: move(start), end: move(end) })
}

export type MonthMark = 'starting' | 'rangeStart' | 'ending' | 'selected' | 'unknown'

const monthOf = (time?: Date) => time && dayjs(time).startOf('month').valueOf()

/** The style of a month in the picker: its position in the selected range. */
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
  /** The picker was opened with a range, and no month has been tapped yet. */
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
