import { useQuery } from '@tanstack/react-query'
import { contactQueryKeys } from '@/foundation/query/keys/contactQueryKeys'
import { contactLookups } from '../services/contactLookups'

type Asked = { deptCode?: string; userDomain?: string }

/** Loads a department by its code or by the account name of a person in it. */
export const useQueryDepartmentProfile = (
  { deptCode, userDomain }: Asked,
  options: { enabled?: boolean } = {},
) =>
  useQuery({
    queryKey: contactQueryKeys.department(deptCode, userDomain).queryKey,
    queryFn: () =>
      contactLookups.getDepartmentProfile(userDomain, deptCode).catch((cause) => {
        throw new Error(`Can't load department profile: ${deptCode} | ${userDomain}`, { cause })
      }),
    ...options,
    retry: false,
  })
