import { toDay } from '@/design-system/inputs/monthDays'
import { translate } from '@/design-system/text/translate'
import type { TaskRecord } from '@/features/work'
import { decodeHtmlToMessage } from '@/foundation/helpers/richText'
import type { DateRange, LeaveTypeOption, ShiftMap, WfhSubmission } from './eform'

/** The fields that leave and work-from-home requests have in common. */
export type AbsenceForm = {
  date: DateRange
  holidays: ShiftMap
  /** Reason codes, in the order in which the user has selected them. */
  reason: string[]
  description: string
}
export type LeaveForm = AbsenceForm & { leaveType: LeaveTypeOption }

export const LEAVE_REASON_LIST = ['CantGoing', 'CareChild', 'ComeHome', 'Sick', 'Other'] as const

export const MOST_LETTERS = 1000

/** The request that the form is opened with, if any. A link can only pass text here, which is ignored. */
export const earlierRequest = (data: unknown) =>
  typeof data === 'object' && data ? (data as Partial<TaskRecord>) : undefined

/** Initial form values: the dates and the note of the earlier request, or today. */
export function openAbsence(earlier?: Partial<TaskRecord>): AbsenceForm {
  // The server can send the days with a time. Without a day, `toDay` returns today.
  const dayOf = (field?: { Value?: string }) => toDay(field?.Value || undefined)
  return {
    date: { from: dayOf(earlier?.StartDate), to: dayOf(earlier?.EndDate) },
    holidays: {},
    reason: [],
    description: decodeHtmlToMessage(earlier?.Note?.Value).slice(0, MOST_LETTERS),
  }
}

/** The values to send. The reasons are sent as labels in the user's current language. */
export const toAbsence = ({ date, holidays, reason, description }: AbsenceForm): WfhSubmission => ({
  fromDate: date.from,
  toDate: date.to,
  holidays: Object.entries(holidays)
    .filter(([, shift]) => shift !== 'unknown')
    .map(([day, shift]) => ({ [day]: shift })),
  reason: reason.map((code) => translate('work.wfhScreen.reasonType', { context: code })).join(', '),
  description,
})
