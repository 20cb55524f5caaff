import { useQuery } from '@tanstack/react-query'
import { type Colleague, ContactServices } from '@/features/contacts-support'
import { isCompanyMail } from '@/foundation/helpers/companyMail'
import { convertViToEn, isEmail } from '@/foundation/helpers/native/plainText'
import { useStores } from '@/foundation/state/useStores'
import { eventQueryKeys } from './eventQueryKeys'

const PAGE_SIZE = 10

/** People from outside are known by nothing but their address. */
export const isOutsider = ({ domain }: Colleague) => isEmail(domain) && !isCompanyMail(domain)

/** Whom a text finds to invite to an event: colleagues, or the one person behind an outside address. */
export function useInvitableColleagues(text: string) {
  const { selfDomain } = useStores().userStore
  const outsider: Colleague = { userId: text, domain: text, displayName: text }
  const isAddress = isOutsider(outsider)
  const { data, isFetching } = useQuery({
    queryKey: eventQueryKeys.invitationSearch(text).queryKey,
    queryFn: async () => {
      const param = { s: convertViToEn(text), du: selfDomain, p: 0, sz: PAGE_SIZE }
      // An invitation goes to an account: whoever has none cannot be asked.
      return (await ContactServices.searchColleague({ param })).filter(({ domain }) => domain)
    },
    enabled: !!text && !isAddress,
    gcTime: 0,
  })
  return { people: isAddress ? [outsider] : (data ?? []), isSearching: isFetching }
}
