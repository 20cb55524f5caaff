import { type InfiniteData, type UseInfiniteQueryOptions, useInfiniteQuery } from '@tanstack/react-query'
import type { UserOverviewRecord } from '../model/UserModel'
import { allColleagues } from './colleagueSources'

type Page = UserOverviewRecord[]
type Options = Partial<
  UseInfiniteQueryOptions<Page, Error, InfiniteData<Page, number>, readonly unknown[], number>
>

/** The list ends with the first empty page after people were found. */
const nextPage = (last: Page, pages: Page[]) =>
  last.length > 0 || pages.every((page) => page.length === 0) ? pages.length : undefined

/** Colleagues by name as a plain infinite query, for lists that do not use `useTextSearch`. */
export const useColleagues = (keyword = '', options: Options = {}) =>
  useInfiniteQuery({
    queryKey: allColleagues.queryKey(keyword),
    initialPageParam: 0,
    queryFn: ({ pageParam }) => allColleagues.find(keyword, pageParam),
    getNextPageParam: nextPage,
    ...options,
  })
