import { useQuery } from '@tanstack/react-query'
import { contactQueryKeys } from '@/foundation/query/keys/contactQueryKeys'
import { ContactServices } from '../services/ContactServices'

/** One support service; idle while there is no id. */
export const useGetSupportService = (contactId: string) =>
  useQuery({
    queryKey: contactQueryKeys.detail(contactId).queryKey,
    queryFn: async () => {
      const service = await ContactServices.getSupportServiceDetail(contactId)
      if (!service) throw new Error('There is no such support service')
      return service
    },
    enabled: Boolean(contactId),
  })
