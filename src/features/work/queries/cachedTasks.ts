import type { InfiniteData } from '@tanstack/react-query'
import { TASKS_FOLLOW_MS } from '@/foundation/events/emitDoneActionTask'
import { eformQueryKeys } from '@/foundation/query/keys/eformQueryKeys'
import { globalSearchQueryKeys } from '@/foundation/query/keys/globalSearchQueryKeys'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'
import { changePages } from '@/foundation/query/pagedList'
import { FRESH_MS, queryClient } from '@/foundation/query/queryClient'
import type { TaskRecord } from '../model/TaskRecord'
import type { TaskPage } from '../services/WorkServices'

const TASKS: readonly unknown[] = workQueryKeys.myTasks._def
const REQUESTS: readonly unknown[] = workQueryKeys.myForms._def

/** The query key of all task lists or of all request lists. */
export type Lists = typeof TASKS

/**
 * All queries that contain tasks or requests: the lists, the search results and, for requests, the list of
 * the support centre.
 */
function queriesOf(lists: Lists) {
  const found = globalSearchQueryKeys.sourceType(lists === TASKS ? 'myTask' : 'myForm')._ctx.search._def
  const elsewhere = lists === TASKS ? [] : [eformQueryKeys.supportRequest._def]
  return [lists, found, ...elsewhere].flatMap((queryKey) => queryClient.getQueryCache().findAll({ queryKey }))
}

/** A page of the support centre's list is a plain array of rows. */
type Page = TaskPage | TaskRecord[]
const rowsOf = (page: Page) => (Array.isArray(page) ? page : page.data)
const withRows = (page: Page, data: TaskRecord[]): Page => (Array.isArray(page) ? data : { ...page, data })

/** All copies of a record in the cached lists. */
export const findInLists = (lists: Lists, id: string): TaskRecord[] =>
  queriesOf(lists)
    .flatMap(({ state }) => (state.data as InfiniteData<Page> | undefined)?.pages ?? [])
    .flatMap((page) => rowsOf(page).filter((task) => String(task.id) === id))

/** Whether a record needs an action. The creator of a draft still has to submit it. */
const waits = ({ hasActionTask, status }: TaskRecord) => hasActionTask || status.value === 'draft'

/**
 * Changes a record in all cached lists. Removes it from lists of open records if the user has nothing more to
 * do with it.
 */
function changeListed(lists: Lists, id: string, change: (row: TaskRecord) => TaskRecord | undefined) {
  for (const query of queriesOf(lists)) {
    const isOfOpen = query.queryKey[lists.length] === 'open'
    const changeRow = (row: TaskRecord) => {
      const changed = change(row)
      if (!changed) return []
      const isHandedOn = lists === TASKS && row.assignTo.domain !== changed.assignTo.domain
      return isOfOpen && waits(row) && (isHandedOn || !waits(changed)) ? [] : [changed]
    }
    const list = query.state.data as InfiniteData<Page> | undefined
    const data =
      list &&
      changePages(list, (page) =>
        rowsOf(page).some((row) => String(row.id) === id)
          ? withRows(
              page,
              rowsOf(page).flatMap((row) => (String(row.id) === id ? changeRow(row) : [row])),
            )
          : page,
      )
    // Set only the data: a list that is stale, failed or loading stays so.
    if (data) query.setState({ data })
  }
}

/**
 * Call together with `emitDoneActionTask` when the signed-in user has acted on a task or cancelled a request.
 * Removes its actions everywhere. The reload after the event shows the new status.
 */
export const showHandled = (id: number) => {
  const handled = (task: TaskRecord): TaskRecord => ({
    ...task,
    hasActionTask: false,
    status: task.status.value === 'draft' ? { value: 'cancel', displayName: '' } : task.status,
  })
  const cache = queryClient.getQueryCache()
  const detail = cache.find<TaskRecord>({ queryKey: workQueryKeys.taskDetail(String(id)).queryKey })
  const change = () => {
    for (const lists of [TASKS, REQUESTS]) changeListed(lists, String(id), handled)
    if (detail?.state.data) detail.setState({ data: handled(detail.state.data) })
  }
  change()
  // A running request may have been sent before the action. Its response would then contain the task as open.
  for (const query of [...queriesOf(TASKS), ...queriesOf(REQUESTS), detail]) {
    query?.promise?.then(change, () => undefined)
  }
  // All lists count as fresh until the back end has followed. An earlier reload, on focus or for another
  // filter, would bring the actions back.
  const dataUpdatedAt = Date.now() + TASKS_FOLLOW_MS - FRESH_MS
  for (const query of [TASKS, REQUESTS].flatMap((queryKey) => cache.findAll({ queryKey }))) {
    query.setState({ dataUpdatedAt, isInvalidated: false })
  }
}

/**
 * Updates the lists with the record that a detail screen has loaded. Removes the record if `task` is
 * undefined.
 */
export const showInLists = (lists: Lists, id: string, task?: TaskRecord) =>
  changeListed(lists, id, (row) => task && { ...task, uniqueId: row.uniqueId })
