import { UserServices } from '@/features/profiles'
import { sleep } from '@/foundation/helpers/sleep'
import { usePages } from '@/foundation/query/usePages'
import type { GroupMember } from '../model/GroupRecord'
import { groupQueryKeys } from './groupQueryKeys'

const PAGE_SIZE = 20
const DELAY_MS = 100

/** Searches by name for people to invite to a group. People who are already members have a `roleId`. */
export function useSearchUserExternalGroup(keyword: string, groupId: string) {
  const query = usePages({
    queryKey: groupQueryKeys.detail(groupId)._ctx.externalUser(keyword).queryKey,
    queryFn: async ({ pageParam: offset }): Promise<GroupMember[]> => {
      await sleep(DELAY_MS)
      const search = { groupId, keyword, offset, limit: PAGE_SIZE }
      const people = await UserServices.searchUserExternalGroup(search)
      if (!people) throw new Error('Error on query search user external')
      return people
    },
    getNextPageParam: (last, pages) => (last.length === PAGE_SIZE ? pages.length * PAGE_SIZE : undefined),
    idOf: ({ userId }) => userId,
    // An earlier keyword shows its cached results first and fetches them again.
    staleTime: 0,
  })
  return { ...query, data: query.rows }
}
