import { useEffect, useRef, useState } from 'react'
import { translate } from '@/design-system/text/translate'
import { useLanguage } from '@/i18n/useLanguage'
import type { DateRange, LeaveTypeOption, ShiftMap } from '../model/eform'
import { ScheduleRefusal, useQueryLeaveSchedule } from './useQueryLeaveSchedule'

const isLostAnswer = (message?: string) => message === translate('general.somethingWentWrong')

/**
 * The working days that a form asks for. Each new range or type brings its own, which `onArrived` puts into the form. A
 * refusal stands until other days have arrived.
 */
export function useRequestedDays(
  date: DateRange,
  leaveType: Pick<LeaveTypeOption, 'code'> | undefined,
  onArrived: (days: ShiftMap) => void,
) {
  const { data: days, error, isPending, refetch } = useQueryLeaveSchedule(date, leaveType)
  const [refusal, setRefusal] = useState<string>()
  const arrived = useRef(onArrived)
  arrived.current = onArrived

  useEffect(() => {
    if (days) arrived.current(days)
  }, [days])
  useEffect(() => {
    // What was known before a lost refresh still holds.
    if (error && !(days && isLostAnswer(error.message))) setRefusal(error.message)
    else if (days && !error) setRefusal(undefined)
  }, [days, error])

  // The language may have changed while the answer was on its way, too.
  const language = useLanguage()
  const isOldWording = error instanceof ScheduleRefusal && error.language !== language
  useEffect(() => {
    if (isOldWording) void refetch()
  }, [isOldWording, refetch])

  return {
    days,
    refusal,
    /** The answer was lost, and may come when it is asked for again. */
    isLost: isLostAnswer(refusal),
    isPending,
    refetch,
    /** The days in the form are those of the range and type in the form. */
    areCurrent: Boolean(days) && !refusal,
  }
}
export type RequestedDays = ReturnType<typeof useRequestedDays>
