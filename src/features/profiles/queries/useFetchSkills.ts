import { keepPreviousData, useInfiniteQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { NativeHelper } from '@/foundation/helpers/NativeHelper'
import type { SkillType } from '../model/UserModel'
import { type SkillPage, SkillServices } from '../services/SkillServices'

const PAGE_SIZE = 30

const countLoaded = (pages: SkillPage[]) => pages.reduce((count, { data }) => count + data.length, 0)

export function nextSkillPage(last: SkillPage, pages: SkillPage[]) {
  const loaded = countLoaded(pages)
  return loaded === last.totalElements ? undefined : Math.floor(loaded / PAGE_SIZE) + 1
}

/** All skills or core values whose name holds the keyword. Every visit starts from the first page. */
export function useFetchSkills(type: SkillType, lang: string, keyword: string) {
  const searchText = NativeHelper.truncateWhiteSpace(keyword)
  const query = useInfiniteQuery({
    queryKey: ['@QUERY_SKILLS', searchText, type, lang],
    initialPageParam: 1,
    queryFn: ({ pageParam: page }) =>
      SkillServices.getListSkill({ page, size: PAGE_SIZE, searchText, type, lang }),
    getNextPageParam: nextSkillPage,
    placeholderData: keepPreviousData,
    gcTime: 0,
  })
  const { data } = query
  const dataSkill = useMemo(() => {
    const pages = data?.pages ?? []
    return {
      data: pages.flatMap((page) => page.data),
      total: pages.at(-1)?.totalElements ?? 0,
      currentPage: 1,
    }
  }, [data])
  return { ...query, dataSkill }
}
