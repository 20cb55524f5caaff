import { type InfiniteData, type UseInfiniteQueryOptions, useInfiniteQuery } from '@tanstack/react-query'
import type { UserOverviewRecord } from '../model/UserModel'
import { UserServices } from '../services/UserServices'
import { userQueryKeys } from './userQueryKeys'

type Page = UserOverviewRecord[]
type Options = Partial<
  UseInfiniteQueryOptions<Page, Error, InfiniteData<Page, number>, readonly unknown[], number>
>

const PAGE_SIZE = 20

/** There is no count: the list ends with the first empty page after people were found. */
export const nextColleaguePage = (last: Page, pages: Page[]) =>
  last.length > 0 || pages.every((page) => page.length === 0) ? pages.length : undefined

/** Colleagues by name, page by page. */
export const useColleagues = (keyword = '', options: Options = {}) =>
  useInfiniteQuery({
    queryKey: userQueryKeys.searchColleagues(keyword).queryKey as readonly unknown[],
    initialPageParam: 0,
    queryFn: ({ pageParam }) =>
      UserServices.searchUserPaginated({ keyword, size: PAGE_SIZE, page: pageParam }),
    getNextPageParam: nextColleaguePage,
    ...options,
  })
