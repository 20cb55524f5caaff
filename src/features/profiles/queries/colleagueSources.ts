import type { SearchSource } from '@/foundation/query/useTextSearch'
import type { UserOverviewRecord } from '../model/UserModel'
import { findColleagues } from '../services/UserServices'
import { userQueryKeys } from './userQueryKeys'

const PAGE_SIZE = 20

/** Everybody in the directory whose name or account fits, page by page. There is no count: an empty page ends it. */
export const allColleagues: SearchSource<UserOverviewRecord> = {
  queryKey: (text) => userQueryKeys.searchColleagues(text).queryKey,
  find: (keyword, page) => findColleagues({ keyword, size: PAGE_SIZE, page }),
  hasMore: (last) => last.length > 0,
}

/** The best few of them, for a small place. */
export const firstColleagues = (size: number): SearchSource<UserOverviewRecord> => ({
  queryKey: (text) => [...userQueryKeys.searchColleagues(text).queryKey, size],
  find: (keyword) => findColleagues({ keyword, size, page: 0 }),
})
