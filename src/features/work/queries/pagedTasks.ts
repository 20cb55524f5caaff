import { type InfiniteData, replaceEqualDeep } from '@tanstack/react-query'
import type { TaskRecord } from '../model/TaskRecord'
import type { TaskPage } from '../services/WorkServices'

type Page = { received: number; total?: number }
type TaskPages = InfiniteData<TaskPage, unknown>

/**
 * The number of the page after these. An empty page ends the list whatever the total says, since that may count rows
 * that never come.
 */
export function nextPage(pages: Page[]) {
  const last = pages[pages.length - 1]
  const received = pages.reduce((sum, page) => sum + page.received, 0)
  const isEnd = last.received > 0 ? received >= (last.total ?? Number.POSITIVE_INFINITY) : pages.length > 1
  return isEnd ? undefined : pages.length
}

/** Pages that were loaded again keep the records that are still the same, wherever those have moved. */
export function shareTasks(earlier: unknown, next: unknown): TaskPages {
  const before = earlier as TaskPages | undefined
  const after = next as TaskPages
  // The query takes another object for news, however equal.
  if (!before || replaceEqualDeep(before, after) === before) return before ?? after
  const known = new Map(before.pages.flatMap(({ data }) => data).map((task) => [task.uniqueId, task]))
  const share = (task: TaskRecord) => replaceEqualDeep(known.get(task.uniqueId), task)
  return { ...after, pages: after.pages.map((page) => ({ ...page, data: page.data.map(share) })) }
}

/** All pages as one list. A row that a new one has pushed onto the next page is there once. */
export function joinTasks(list: TaskPages | undefined): TaskRecord[] {
  const tasks = list?.pages.flatMap(({ data }) => data) ?? []
  return [...new Map(tasks.map((task) => [task.uniqueId, task])).values()]
}
