import type { TaskRecord } from '../model/TaskRecord'
import type { TaskPage } from '../services/WorkServices'
import { joinTasks, nextPage, shareTasks } from './pagedTasks'

test.each([
  [[5, 5, 2], 12, undefined],
  [[5, 5, 2], 20, 3],
  [[5, 5, 0], 20, undefined],
  [[0], 0, 1],
  [[5], undefined, 1],
])('after pages of %j rows out of %s comes page %s', (sizes, total, next) => {
  expect(nextPage(sizes.map((received) => ({ received, total })))).toBe(next)
})

const list = (...pages: [id: number, title?: string][][]) => ({
  pageParams: pages.map((_, page) => page),
  pages: pages.map(
    (rows, currentPage): TaskPage => ({
      currentPage,
      total: 9,
      received: rows.length,
      data: rows.map(([uniqueId, title = '']) => ({ uniqueId, title }) as TaskRecord),
    }),
  ),
})

test('a list that was loaded again renews only the records that have changed', () => {
  const before = list([[1], [2]], [[3], [4]])
  expect(shareTasks(before, list([[1], [2]], [[3], [4]]))).toBe(before)
  const tasks = joinTasks(before)
  // A new one on top has pushed 2 onto the second page, 3 reads differently.
  const after = joinTasks(shareTasks(before, list([[9], [1]], [[2], [3, 'new']])))
  expect(after.map((task) => tasks.indexOf(task))).toEqual([-1, 0, 1, -1])
})

test('a row that moved between two requests is there once', () => {
  expect(joinTasks(list([[1], [2]], [[2], [3]])).map(({ uniqueId }) => uniqueId)).toEqual([1, 2, 3])
})
