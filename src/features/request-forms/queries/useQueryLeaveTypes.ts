import { useQuery } from '@tanstack/react-query'
import { eformQueryKeys } from '@/foundation/query/keys/eformQueryKeys'
import type { LeaveTypeOption } from '../model/eform'
import { PLACEHOLDER_TYPE } from '../model/leaveTypes'
import { fetchLeaveTypes } from '../services/EFormService'

const placeholderData = [PLACEHOLDER_TYPE]
const none: LeaveTypeOption[] = []

/** The leave types that the user can request. */
export function useQueryLeaveTypes() {
  const { data, isPlaceholderData, isError, isFetching, refetch } = useQuery({
    queryKey: eformQueryKeys.leaveTypes.queryKey,
    queryFn: fetchLeaveTypes,
    refetchOnMount: 'always',
    placeholderData,
  })
  return {
    data: data ?? none,
    /** `data` is still the placeholder. */
    isPending: isPlaceholderData,
    isLoading: isPlaceholderData && isFetching,
    isError: isError && !data,
    refetch,
  }
}
