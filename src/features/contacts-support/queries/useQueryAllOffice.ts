import { useQuery } from '@tanstack/react-query'
import { contactQueryKeys } from '@/foundation/query/keys/contactQueryKeys'
import { contactLookups } from '../services/contactLookups'

export const useQueryAllOffice = () =>
  useQuery({
    queryKey: contactQueryKeys.offices.queryKey,
    queryFn: contactLookups.getAllOffices,
    refetchOnReconnect: 'always',
    retry: false,
  })
