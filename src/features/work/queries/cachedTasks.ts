import type { InfiniteData } from '@tanstack/react-query'
import { eformQueryKeys } from '@/foundation/query/keys/eformQueryKeys'
import { globalSearchQueryKeys } from '@/foundation/query/keys/globalSearchQueryKeys'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'
import { changePages } from '@/foundation/query/pagedList'
import { queryClient } from '@/foundation/query/queryClient'
import type { TaskRecord } from '../model/TaskRecord'
import type { TaskPage } from '../services/WorkServices'

const TASKS: readonly unknown[] = workQueryKeys.myTasks._def
const REQUESTS: readonly unknown[] = workQueryKeys.myForms._def

/** All lists of tasks, or all of requests. */
export type Lists = typeof TASKS

/** The lists themselves, and what a search has found in them. The support centre lists some of the requests too. */
function queriesOf(lists: Lists) {
  const found = globalSearchQueryKeys.sourceType(lists === TASKS ? 'myTask' : 'myForm')._ctx.search._def
  const elsewhere = lists === TASKS ? [] : [eformQueryKeys.supportRequest._def]
  return [lists, found, ...elsewhere].flatMap((queryKey) => queryClient.getQueryCache().findAll({ queryKey }))
}

/** A page of the support centre is its rows alone. */
type Page = TaskPage | TaskRecord[]
const rowsOf = (page: Page) => (Array.isArray(page) ? page : page.data)
const withRows = (page: Page, data: TaskRecord[]): Page => (Array.isArray(page) ? data : { ...page, data })

/** The record as the lists show it. */
export const findInLists = (lists: Lists, id: string): TaskRecord[] =>
  queriesOf(lists)
    .flatMap(({ state }) => (state.data as InfiniteData<Page> | undefined)?.pages ?? [])
    .flatMap((page) => rowsOf(page).filter((task) => String(task.id) === id))

/** A draft waits for whoever has saved it. */
const waits = ({ hasActionTask, status }: TaskRecord) => hasActionTask || status.value === 'draft'

/** Changes a record wherever it is listed. What is open no longer holds what has been dealt with. */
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
    // Only the data: a list that was stale, failed or is being fetched still is.
    if (data) query.setState({ data })
  }
}

/** The signed-in person has dealt with it. What became of it is known once it has been asked for again. */
export const showHandled = (id: number) => {
  const handled = (task: TaskRecord): TaskRecord => ({
    ...task,
    hasActionTask: false,
    status: task.status.value === 'draft' ? { value: 'cancel', displayName: '' } : task.status,
  })
  for (const lists of [TASKS, REQUESTS]) changeListed(lists, String(id), handled)
  const { queryKey } = workQueryKeys.taskDetail(String(id))
  const detail = queryClient.getQueryCache().find<TaskRecord>({ queryKey })
  if (detail?.state.data) detail.setState({ data: handled(detail.state.data) })
}

/** The lists show what the detail has just told: of one that is gone, nothing. */
export const showInLists = (lists: Lists, id: string, task?: TaskRecord) =>
  changeListed(lists, id, (row) => task && { ...task, uniqueId: row.uniqueId })
