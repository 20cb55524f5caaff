import { useEffect, useRef, useState } from 'react'
import { translate } from '@/design-system/text/translate'
import { useLanguage } from '@/i18n/useLanguage'
import type { DateRange, LeaveTypeOption, ShiftMap } from '../model/eform'
import { ScheduleRefusal, useQueryLeaveSchedule } from './useQueryLeaveSchedule'

const isLostAnswer = (message?: string) => message === translate('general.somethingWentWrong')

/**
 * Loads the working days for the date range and leave type of a form. `onArrived` receives them and stores
 * them in the form. `refusal` stays set until a request succeeds.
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
    // Once days have loaded, a request that fails without a reason from the server changes nothing.
    if (error && !(days && isLostAnswer(error.message))) setRefusal(error.message)
    else if (days && !error) setRefusal(undefined)
  }, [days, error])

  // Repeats the request if its error message is not in the current language. The language may also have
  // changed while the request was in flight.
  const language = useLanguage()
  const isOldWording = error instanceof ScheduleRefusal && error.language !== language
  useEffect(() => {
    if (isOldWording) void refetch()
  }, [isOldWording, refetch])

  return {
    days,
    refusal,
    /** The request failed, so a retry may help. */
    isLost: isLostAnswer(refusal),
    isPending,
    refetch,
    /** The days in the form belong to its current date range and leave type. */
    areCurrent: Boolean(days) && !refusal,
  }
}
export type RequestedDays = ReturnType<typeof useRequestedDays>
