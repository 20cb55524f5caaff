import { createQueryKeys } from '@/foundation/query/createQueryKeys'
import { queryClient } from '@/foundation/query/queryClient'
import type { UserRecord } from '../model/UserModel'

export const userQueryKeys = createQueryKeys('User', {
  detail: (userId: string) => ({
    queryKey: [userId],
    contextQueries: {
      address: null,
      introduction: (a?: unknown, b?: unknown, c?: unknown) => [a, b, c],
    },
  }),
  wall: (domain: string) => [domain],
  searchColleagues: (keyword: string) => [keyword],
})

/** Replaces a person's cached profile. Does nothing if none is cached. */
export const updateUserProfile = (userId: string, profile: UserRecord) =>
  queryClient.setQueryData<UserRecord>(userQueryKeys.detail(userId).queryKey, (cached) => cached && profile)
