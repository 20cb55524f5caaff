import { keepPreviousData } from '@tanstack/react-query'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'
import { usePages } from '@/foundation/query/usePages'
import type { TaskRecord } from '../model/TaskRecord'
import { type TaskPage, workPages } from '../services/WorkServices'

type Filter = { status: string; serviceID?: number }

const idOf = ({ uniqueId }: TaskRecord) => uniqueId

const useTaskPages = (
  queryKey: readonly unknown[],
  { status, serviceID }: Filter,
  ask: typeof workPages.tasks,
  failure: string,
) =>
  usePages({
    queryKey,
    queryFn: ({ pageParam }): Promise<TaskPage> =>
      ask({ keyWord: '', page: pageParam, status, serviceID }).catch((cause) => {
        throw new Error(failure, { cause })
      }),
    idOf,
    placeholderData: keepPreviousData,
    refetchOnMount: 'always',
  })

/** The tasks that the signed-in user has to act on, or has acted on. */
export const useMyTasks = (filter: Filter) =>
  useTaskPages(
    workQueryKeys.myTasks(filter.status, filter.serviceID).queryKey,
    filter,
    workPages.tasks,
    "Can't fetch my tasks",
  )

/** The requests that the signed-in user has submitted. */
export const useMyForms = (filter: Filter) =>
  useTaskPages(
    workQueryKeys.myForms(filter.status, filter.serviceID).queryKey,
    filter,
    workPages.requests,
    "Can't fetch my forms",
  )
