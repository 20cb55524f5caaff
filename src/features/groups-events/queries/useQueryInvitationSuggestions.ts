import { useQuery } from '@tanstack/react-query'
import { ContactServices } from '@/features/contacts-support'
import { eventQueryKeys } from './eventQueryKeys'

const SUGGESTED_DEPARTMENT = 'IT'

/** Colleagues to invite to an event before anybody is searched for. */
export function useQueryInvitationSuggestions() {
  const { data, isPending } = useQuery({
    queryKey: eventQueryKeys.invitationSuggestions.queryKey,
    queryFn: async () => {
      const page = await ContactServices.getColleagueList({ page: 0, deptCode: SUGGESTED_DEPARTMENT })
      return page?.colleagueList ?? []
    },
  })
  return { data, isPending }
}
