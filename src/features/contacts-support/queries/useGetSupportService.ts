import { GoneError } from '@/foundation/http/isMissing'
import { contactQueryKeys } from '@/foundation/query/keys/contactQueryKeys'
import { useRecord } from '@/foundation/query/useRecord'
import { ContactServices } from '../services/ContactServices'

/** Loads a support service. Disabled without an id. */
export const useGetSupportService = (contactId: string) =>
  useRecord({
    queryKey: contactQueryKeys.detail(contactId).queryKey,
    queryFn: async () => {
      const service = await ContactServices.getSupportServiceDetail(contactId)
      if (!service) throw new GoneError('There is no such support service')
      return service
    },
    enabled: Boolean(contactId),
    refetchOnMount: true,
  })
