import { keepPreviousData } from '@tanstack/react-query'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'
import { usePages } from '@/foundation/query/usePages'
import type { TaskRecord } from '../model/TaskRecord'
import { type TaskPage, WorkServices } from '../services/WorkServices'

type Filter = { status: string; serviceID?: number }
type Fetch = typeof WorkServices.getTaskList

const idOf = ({ uniqueId }: TaskRecord) => uniqueId

const useTaskPages = (
  queryKey: readonly unknown[],
  { status, serviceID }: Filter,
  fetch: Fetch,
  failure: string,
) =>
  usePages({
    queryKey,
    queryFn: async ({ pageParam }): Promise<TaskPage> => {
      const page = await fetch({ keyWord: '', page: pageParam, status, serviceID })
      if (!page) throw new Error(failure)
      return page
    },
    idOf,
    placeholderData: keepPreviousData,
    refetchOnMount: 'always',
    retry: 3,
  })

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
