import { toDay } from '@/design-system/inputs/monthDays'
import { translate } from '@/design-system/text/translate'
import type { TaskRecord } from '@/features/work'
import { decodeHtmlToMessage } from '@/foundation/helpers/richText'
import type { DateRange, LeaveTypeOption, ShiftMap, WfhSubmission } from './eform'

/** What a request for leave and one for home office have in common. */
export type AbsenceForm = {
  date: DateRange
  holidays: ShiftMap
  /** Codes, in the order in which they were ticked. */
  reason: string[]
  description: string
}
export type LeaveForm = AbsenceForm & { leaveType: LeaveTypeOption }

export const LEAVE_REASON_LIST = ['CantGoing', 'CareChild', 'ComeHome', 'Sick', 'Other'] as const

export const MOST_LETTERS = 1000

/** What a form is opened with. Text from a link is no earlier request. */
export const earlierRequest = (data: unknown) =>
  typeof data === 'object' && data ? (data as Partial<TaskRecord>) : undefined

/** The dates and the note of an earlier request, else today. */
export function openAbsence(earlier?: Partial<TaskRecord>): AbsenceForm {
  const today = toDay()
  return {
    date: { from: earlier?.StartDate?.Value || today, to: earlier?.EndDate?.Value || today },
    holidays: {},
    reason: [],
    description: decodeHtmlToMessage(earlier?.Note?.Value).slice(0, MOST_LETTERS),
  }
}

/** In the reader's language at the time of sending. */
export const toAbsence = ({ date, holidays, reason, description }: AbsenceForm): WfhSubmission => ({
  fromDate: date.from,
  toDate: date.to,
  holidays: Object.entries(holidays)
    .filter(([, shift]) => shift !== 'unknown')
    .map(([day, shift]) => ({ [day]: shift })),
  reason: reason.map((code) => translate('work.wfhScreen.reasonType', { context: code })).join(', '),
  description,
})
