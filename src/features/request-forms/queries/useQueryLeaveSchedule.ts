import { useQuery } from '@tanstack/react-query'
import { eformQueryKeys } from '@/foundation/query/keys/eformQueryKeys'
import { i18n } from '@/i18n/i18n'
import { type DateRange, HOME_OFFICE, type LeaveTypeOption } from '../model/eform'
import { EFormService } from '../services/EFormService'

/**
 * The error for a range without days or a failed request. Its message is in `language`, the app language at
 * that time.
 */
export class ScheduleRefusal extends Error {
  readonly language = i18n.language
}

/**
 * The user's working days in a date range, for a leave type or, without one, for work from home. If there are
 * no days, the query fails with a message for the user.
 */
export function useQueryLeaveSchedule(date: DateRange, leaveType?: Pick<LeaveTypeOption, 'code'>) {
  const { data, isLoading, error, isPending, refetch } = useQuery({
    queryKey: eformQueryKeys.leaveSchedule(date, leaveType?.code).queryKey,
    queryFn: async () => {
      const { data: days, errorMessage } = await EFormService.getSchedule({
        leaveTypeCode: leaveType?.code ?? HOME_OFFICE,
        fromDate: date.from,
        toDate: date.to,
      })
      if (errorMessage) throw new ScheduleRefusal(errorMessage)
      return days
    },
    retry: false,
    gcTime: 0,
  })
  return { data, isLoading, error, isPending, refetch }
}
