import { type InfiniteData, useQuery } from '@tanstack/react-query'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'
import { queryClient } from '@/foundation/query/queryClient'
import type { TaskRecord } from '../model/TaskRecord'
import { MissingRecordError, type TaskPage, WorkServices } from '../services/WorkServices'

const MOST_RETRIES = 3

/** The record as a list shows it: the detail stands at once while the fresh one is on its way. */
const findInLists = (lists: readonly unknown[], id: string): TaskRecord | undefined => {
  for (const [, list] of queryClient.getQueriesData<InfiniteData<TaskPage>>({ queryKey: lists })) {
    for (const { data } of list?.pages ?? []) {
      const task = data.find((each) => String(each.id) === id)
      if (task) return task
    }
  }
  return undefined
}

const useDetail = (
  id: string,
  lists: readonly unknown[],
  fetch: (query: { id: string }) => Promise<TaskRecord>,
) =>
  useQuery({
    queryKey: workQueryKeys.taskDetail(id).queryKey,
    queryFn: () => fetch({ id }),
    enabled: Boolean(id),
    placeholderData: () => (id ? findInLists(lists, id) : undefined),
    refetchOnMount: 'always',
    retry: (failures, error) => !(error instanceof MissingRecordError) && failures < MOST_RETRIES,
  })

export const useQueryTaskDetail = (id: string) =>
  useDetail(id, workQueryKeys.myTasks._def, WorkServices.getTaskDetail)

export const useQueryRequestDetail = (id: string) =>
  useDetail(id, workQueryKeys.myForms._def, WorkServices.getRequestDetail)
