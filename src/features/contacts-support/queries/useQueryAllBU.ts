import { useQuery } from '@tanstack/react-query'
import { contactQueryKeys } from '@/foundation/query/keys/contactQueryKeys'
import { contactLookups } from '../services/contactLookups'

export const useQueryAllBU = () =>
  useQuery({ queryKey: contactQueryKeys.bu.queryKey, queryFn: contactLookups.getAllBU, retry: false })

/** Runs for a business unit, or when the caller says so. */
export const useQueryDepartmentsByBU = (code = '', { enabled = Boolean(code) } = {}) =>
  useQuery({
    queryKey: contactQueryKeys.bu._ctx.deparments(code).queryKey,
    queryFn: () => contactLookups.getDepartmentListByBU(code, 0),
    enabled,
    retry: false,
  })
