import { type Colleague, contactLookups } from '@/features/contacts-support'
import { withOutsiders } from '@/features/profiles'
import { convertViToEn } from '@/foundation/helpers/plainText'
import type { SearchSource } from '@/foundation/query/useTextSearch'
import { eventQueryKeys } from './eventQueryKeys'

const PAGE_SIZE = 10
const SUGGESTED_DEPARTMENT = 'IT'

/** Finds people to invite to an event: colleagues, or an external person by their complete e-mail address. */
export const invitable = (selfDomain?: string) =>
  withOutsiders<Colleague>({
    queryKey: (text) => eventQueryKeys.invitationSearch(text).queryKey,
    find: (text) =>
      contactLookups.searchColleague({
        param: { s: convertViToEn(text), du: selfDomain, p: 0, sz: PAGE_SIZE },
      }),
  })

/** The colleagues suggested before the user types a search text. */
export const suggestedGuests: SearchSource<Colleague> = {
  queryKey: () => eventQueryKeys.invitationSuggestions.queryKey,
  find: async () =>
    (await contactLookups.getColleagueList({ page: 0, deptCode: SUGGESTED_DEPARTMENT })).colleagueList,
}
