import { queryOptions, useQuery } from '@tanstack/react-query'
import { contactQueryKeys } from '@/foundation/query/keys/contactQueryKeys'
import { contactLookups } from '../services/contactLookups'

export const unitsQuery = queryOptions({
  queryKey: contactQueryKeys.bu.queryKey,
  queryFn: contactLookups.getAllBU,
  retry: false,
})
export const useQueryAllBU = () => useQuery(unitsQuery)

export const departmentsQuery = (code: string) =>
  queryOptions({
    queryKey: contactQueryKeys.bu._ctx.deparments(code).queryKey,
    queryFn: () => contactLookups.getDepartmentListByBU(code, 0),
    retry: false,
  })

/** The departments of a business unit. Disabled without `code`, unless the caller sets `enabled`. */
export const useQueryDepartmentsByBU = (code = '', { enabled = Boolean(code) } = {}) =>
  useQuery({ ...departmentsQuery(code), enabled })
