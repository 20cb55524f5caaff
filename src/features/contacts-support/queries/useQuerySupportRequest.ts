import { queryOptions, useQuery } from '@tanstack/react-query'
import type { FilterOption } from '@/foundation/constants/AppConstants'
import { eformQueryKeys } from '@/foundation/query/keys/eformQueryKeys'
import { usePages } from '@/foundation/query/usePages'
import type { SupportRequestFilter } from '../model/SupportRequests'
import { supportLookups } from '../services/supportLookups'

const NONE: FilterOption[] = []

/** The teams that answer requests. */
export const providersQuery = queryOptions({
  queryKey: eformQueryKeys.supportProvider.queryKey,
  queryFn: supportLookups.getProviderList,
  retry: false,
})
export const useQuerySupportProvider = () => useQuery({ ...providersQuery, placeholderData: NONE })

export const supportTypesQuery = queryOptions({
  queryKey: eformQueryKeys.supportTypes.queryKey,
  queryFn: supportLookups.getSupportTypeList,
  retry: false,
})
export const useQuerySupportTypes = () => useQuery({ ...supportTypesQuery, placeholderData: NONE })

/** The user's own support requests. An empty page ends the list. */
export const useQuerySupportRequest = (filter: SupportRequestFilter) =>
  usePages({
    queryKey: eformQueryKeys.supportRequest(filter).queryKey,
    queryFn: ({ pageParam }) => supportLookups.getRequestList(filter, pageParam),
    getNextPageParam: (last, pages) => (last.length > 0 ? pages.length : undefined),
    retry: false,
  })
