import type { SearchSource } from '@/foundation/query/useTextSearch'
import type { UserOverviewRecord } from '../model/UserModel'
import { findColleagues } from '../services/UserServices'
import { userQueryKeys } from './userQueryKeys'

const PAGE_SIZE = 20

/** Searches the directory by name or account. The server sends no total, so an empty page is the end. */
export const allColleagues: SearchSource<UserOverviewRecord> = {
  queryKey: (text) => userQueryKeys.searchColleagues(text).queryKey,
  find: (keyword, page) => findColleagues({ keyword, size: PAGE_SIZE, page }),
  hasMore: (last) => last.length > 0,
}

/** The first `size` matches only, for short lists. */
export const firstColleagues = (size: number): SearchSource<UserOverviewRecord> => ({
  queryKey: (text) => [...userQueryKeys.searchColleagues(text).queryKey, size],
  find: (keyword) => findColleagues({ keyword, size, page: 0 }),
})
