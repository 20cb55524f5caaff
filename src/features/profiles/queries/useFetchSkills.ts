import { keepPreviousData } from '@tanstack/react-query'
import { useMemo } from 'react'
import { usePages } from '@/foundation/query/usePages'
import { NativeHelper } from '@/i18n/helpers/NativeHelper'
import type { SkillType } from '../model/UserModel'
import { findSkills, type SkillPage } from '../services/SkillServices'

const PAGE_SIZE = 30

const countLoaded = (pages: SkillPage[]) => pages.reduce((count, { data }) => count + data.length, 0)

export function nextSkillPage(last: SkillPage, pages: SkillPage[]) {
  const loaded = countLoaded(pages)
  // `totalElements` may include skills that the server never returns.
  const isEnd = loaded === last.totalElements || (!last.data.length && last.totalElements > 0)
  return isEnd ? undefined : Math.floor(loaded / PAGE_SIZE) + 1
}

/** All skills or core values whose name contains the keyword. Every visit starts from the first page. */
export function useFetchSkills(type: SkillType, lang: string, keyword: string) {
  const searchText = NativeHelper.truncateWhiteSpace(keyword)
  const query = usePages({
    queryKey: ['@QUERY_SKILLS', searchText, type, lang],
    initialPageParam: 1,
    queryFn: ({ pageParam: page }) => findSkills({ page, size: PAGE_SIZE, searchText, type, lang }),
    getNextPageParam: nextSkillPage,
    placeholderData: keepPreviousData,
    gcTime: 0,
    retry: false,
  })
  const { data, rows } = query
  const dataSkill = useMemo(
    () => ({ data: rows, total: data?.pages.at(-1)?.totalElements ?? 0, currentPage: 1 }),
    [data, rows],
  )
  return { ...query, dataSkill }
}
