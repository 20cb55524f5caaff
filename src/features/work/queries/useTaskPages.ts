import { keepPreviousData, useInfiniteQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'
import { type TaskPage, WorkServices } from '../services/WorkServices'
import { joinTasks, nextPage, shareTasks } from './pagedTasks'

type Filter = { status: string; serviceID?: number }
type Fetch = typeof WorkServices.getTaskList

function useTaskPages(key: readonly unknown[], { status, serviceID }: Filter, fetch: Fetch, failure: string) {
  const query = useInfiniteQuery({
    queryKey: key,
    initialPageParam: 0,
    queryFn: async ({ pageParam }): Promise<TaskPage> => {
      const page = await fetch({ keyWord: '', page: pageParam, status, serviceID })
      if (!page) throw new Error(failure)
      return page
    },
    getNextPageParam: (_last, pages) => nextPage(pages),
    structuralSharing: shareTasks,
    placeholderData: keepPreviousData,
    refetchOnMount: 'always',
    retry: 3,
  })
  const tasks = useMemo(() => joinTasks(query.data), [query.data])
  return { ...query, tasks }
}

/** What waits for the signed-in person, or what they have handled. */
export const useMyTasks = (filter: Filter) =>
  useTaskPages(
    workQueryKeys.myTasks(filter.status, filter.serviceID).queryKey,
    filter,
    WorkServices.getTaskList,
    "Can't fetch my tasks",
  )

/** What the signed-in person has asked for. */
export const useMyForms = (filter: Filter) =>
  useTaskPages(
    workQueryKeys.myForms(filter.status, filter.serviceID).queryKey,
    filter,
    WorkServices.getRequestList,
    "Can't fetch my forms",
  )
