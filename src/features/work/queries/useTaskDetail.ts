import { GoneError } from '@/foundation/http/isMissing'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'
import { queryClient } from '@/foundation/query/queryClient'
import { useRecord } from '@/foundation/query/useRecord'
import type { TaskRecord } from '../model/TaskRecord'
import { WorkServices } from '../services/WorkServices'
import { findInLists, type Lists, showInLists } from './cachedTasks'

const stateOf = ({ status, taskAction, assignTo }: TaskRecord) =>
  [status.value, taskAction.value, assignTo.domain].join()

/**
 * Updates and reloads the lists if they show an older state than the loaded record, for example because
 * another user has acted on it.
 */
function refreshLists(lists: Lists, id: string, task?: TaskRecord) {
  const isOld = findInLists(lists, id).some((listed) => !task || stateOf(listed) !== stateOf(task))
  if (!isOld) return
  showInLists(lists, id, task)
  void queryClient.invalidateQueries({ queryKey: lists }, { cancelRefetch: false })
}

const useDetail = (id: string, lists: Lists, fetch: (query: { id: string }) => Promise<TaskRecord>) =>
  useRecord({
    queryKey: workQueryKeys.taskDetail(id).queryKey,
    queryFn: async () => {
      try {
        const task = await fetch({ id })
        refreshLists(lists, id, task)
        return task
      } catch (error) {
        if (error instanceof GoneError) refreshLists(lists, id)
        throw error
      }
    },
    enabled: Boolean(id),
    known: () => findInLists(lists, id)[0],
  })

export const useQueryTaskDetail = (id: string) =>
  useDetail(id, workQueryKeys.myTasks._def, WorkServices.getTaskDetail)

export const useQueryRequestDetail = (id: string) =>
  useDetail(id, workQueryKeys.myForms._def, WorkServices.getRequestDetail)
