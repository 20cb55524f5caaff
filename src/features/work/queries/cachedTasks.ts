import type { InfiniteData } from '@tanstack/react-query'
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

/** The lists themselves, and what a search has found in them. */
function queriesOf(lists: Lists) {
  const found = globalSearchQueryKeys.sourceType(lists === TASKS ? 'myTask' : 'myForm')._ctx.search._def
  return [lists, found].flatMap((queryKey) => queryClient.getQueryCache().findAll({ queryKey }))
}

/** The record as the lists show it. */
export const findInLists = (lists: Lists, id: string): TaskRecord[] =>
  queriesOf(lists)
    .flatMap(({ state }) => (state.data as InfiniteData<TaskPage> | undefined)?.pages ?? [])
    .flatMap(({ data }) => data.filter((task) => String(task.id) === id))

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
    const list = query.state.data as InfiniteData<TaskPage> | undefined
    const data =
      list &&
      changePages(list, (page) =>
        page.data.some((row) => String(row.id) === id)
          ? { ...page, data: page.data.flatMap((row) => (String(row.id) === id ? changeRow(row) : [row])) }
          : page,
      )
    // Only the data: a list that was stale, failed or is being fetched still is.
    if (data) query.setState({ data })
  }
}

/** The signed-in person has dealt with it. What became of it is known once it has been asked for again. */
export const showHandled = (id: number) => {
  for (const lists of [TASKS, REQUESTS]) {
    changeListed(lists, String(id), (row) => ({
      ...row,
      hasActionTask: false,
      status: row.status.value === 'draft' ? { value: 'cancel', displayName: '' } : row.status,
    }))
  }
}

/** The lists show what the detail has just told: of one that is gone, nothing. */
export const showInLists = (lists: Lists, id: string, task?: TaskRecord) =>
  changeListed(lists, id, (row) => task && { ...task, uniqueId: row.uniqueId })
