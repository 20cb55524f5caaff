import { useQuery } from '@tanstack/react-query'
import { contactQueryKeys } from '@/foundation/query/keys/contactQueryKeys'
import { contactLookups } from '../services/contactLookups'

export function useQueryAllOffice() {
  const { data, refetch, isPending } = useQuery({
    queryKey: contactQueryKeys.offices.queryKey,
    queryFn: contactLookups.getAllOffices,
    refetchOnReconnect: 'always',
    retry: false,
  })
  return { data, refetch, isPending }
}
