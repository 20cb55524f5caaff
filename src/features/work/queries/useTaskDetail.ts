import { type InfiniteData, useQuery } from '@tanstack/react-query'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'
import { queryClient } from '@/foundation/query/queryClient'
import type { TaskRecord } from '../model/TaskRecord'
import { MissingRecordError, type TaskPage, WorkServices } from '../services/WorkServices'

const MOST_RETRIES = 3

/** The record as the lists show it. */
const findInLists = (lists: readonly unknown[], id: string): TaskRecord[] =>
  queryClient
    .getQueriesData<InfiniteData<TaskPage>>({ queryKey: lists })
    .flatMap(([, list]) => list?.pages ?? [])
    .flatMap(({ data }) => data.filter((task) => String(task.id) === id))

const stateOf = ({ status, taskAction, assignTo }: TaskRecord) =>
  [status.value, taskAction.value, assignTo.domain].join()

/** Somebody else may have acted on it, or taken it back: lists that still offer it are loaded again. */
function refreshLists(lists: readonly unknown[], id: string, task?: TaskRecord) {
  const isOld = findInLists(lists, id).some((listed) => !task || stateOf(listed) !== stateOf(task))
  if (isOld) void queryClient.invalidateQueries({ queryKey: lists }, { cancelRefetch: false })
}

const useDetail = (
  id: string,
  lists: readonly unknown[],
  fetch: (query: { id: string }) => Promise<TaskRecord>,
) =>
  useQuery({
    queryKey: workQueryKeys.taskDetail(id).queryKey,
    queryFn: async () => {
      try {
        const task = await fetch({ id })
        refreshLists(lists, id, task)
        return task
      } catch (error) {
        if (error instanceof MissingRecordError) refreshLists(lists, id)
        throw error
      }
    },
    enabled: Boolean(id),
    // Stands at once while the fresh one is on its way.
    placeholderData: () => findInLists(lists, id)[0],
    refetchOnMount: 'always',
    retry: (failures, error) => !(error instanceof MissingRecordError) && failures < MOST_RETRIES,
  })

export const useQueryTaskDetail = (id: string) =>
  useDetail(id, workQueryKeys.myTasks._def, WorkServices.getTaskDetail)

export const useQueryRequestDetail = (id: string) =>
  useDetail(id, workQueryKeys.myForms._def, WorkServices.getRequestDetail)
