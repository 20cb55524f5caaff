import { useQuery } from '@tanstack/react-query'
import { eformQueryKeys } from '@/foundation/query/keys/eformQueryKeys'
import { i18n } from '@/i18n/i18n'
import { type DateRange, HOME_OFFICE, type LeaveTypeOption } from '../model/eform'
import { EFormService } from '../services/EFormService'

/** Why there are no days, as it was worded in the language of that moment. */
export class ScheduleRefusal extends Error {
  readonly language = i18n.language
}

/**
 * The person's working days within a range, for a kind of leave or, without one, for home office. Where there are none
 * it fails, with a message that is ready to show.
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
