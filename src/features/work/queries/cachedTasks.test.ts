import { InfiniteQueryObserver } from '@tanstack/react-query'
import { eformQueryKeys } from '@/foundation/query/keys/eformQueryKeys'
import { globalSearchQueryKeys } from '@/foundation/query/keys/globalSearchQueryKeys'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'
import { FRESH_MS, queryClient } from '@/foundation/query/queryClient'
import type { TaskRecord } from '../model/TaskRecord'
import { findInLists, showHandled, showInLists } from './cachedTasks'

const { myTasks, myForms } = workQueryKeys
const task = (id: number, more: Partial<TaskRecord> = {}) =>
  ({
    id,
    uniqueId: id,
    hasActionTask: true,
    status: { value: 'open' },
    assignTo: { domain: 'me' },
    ...more,
  }) as TaskRecord
const fill = (key: readonly unknown[], ...pages: TaskRecord[][]) =>
  queryClient.setQueryData(key, { pageParams: [], pages: pages.map((data) => ({ data })) }, { updatedAt: 1 })
const listed = (key: readonly unknown[]) => findInLists(key, '2').map(({ hasActionTask }) => hasActionTask)

afterEach(() => queryClient.clear())

test('a handled task leaves the lists of open tasks at once and loses its actions in the others', () => {
  const draft = task(2, { hasActionTask: false, status: { value: 'draft', displayName: 'Draft' } })
  fill(myTasks('open').queryKey, [task(1)], [task(2), task(3)])
  fill(myTasks('all').queryKey, [task(2)])
  fill(myForms('open').queryKey, [draft])
  const found = globalSearchQueryKeys.sourceType('myTask')._ctx.search({ domain: 'me' }).queryKey
  fill(found, [task(2)])
  void queryClient.invalidateQueries()
  showHandled(2)
  expect(listed(found)).toEqual([false])
  expect(listed(myTasks('open').queryKey)).toEqual([])
  expect(listed(myTasks('all').queryKey)).toEqual([false])
  expect(listed(myForms('open').queryKey)).toEqual([])
  // Focus and filters reload only stale lists, and the back end would still return the task as open.
  const queries = queryClient.getQueryCache().findAll({ queryKey: myTasks._def })
  expect(queries.map((query) => query.isStaleByTime(FRESH_MS))).toEqual([false, false])
})

test.each(['reload', 'first page', 'further page'])(
  'a %s that was requested earlier does not bring back the actions of a handled task',
  async (request) => {
    const { queryKey } = myTasks('all')
    if (request !== 'first page') fill(queryKey, [task(2)])
    let respond = (_page: { data: TaskRecord[] }) => {}
    const list = new InfiniteQueryObserver(queryClient, {
      queryKey,
      queryFn: () => new Promise<{ data: TaskRecord[] }>((resolve) => (respond = resolve)),
      initialPageParam: 0,
      getNextPageParam: () => 1,
    })
    const loaded = request === 'further page' ? list.fetchNextPage() : list.refetch()
    showHandled(2)
    respond({ data: [task(2), task(3)] })
    await loaded
    expect(new Set(listed(queryKey))).toEqual(new Set([false]))
    expect(findInLists(queryKey, '3')).toEqual([task(3)])
  },
)

test('a request is also found and updated in the list of the support centre', () => {
  const key = eformQueryKeys.supportRequest({}).queryKey
  queryClient.setQueryData(key, { pageParams: [0], pages: [[task(1), task(2)]] })
  showInLists(myForms._def, '2', task(2, { hasActionTask: false }))
  expect(listed(myForms._def)).toEqual([false])
  expect(listed(myTasks._def)).toEqual([])
})

test.each([
  ['decided by somebody else', task(2, { hasActionTask: false }), [], []],
  ['handed on', task(2, { assignTo: { domain: 'other' } as TaskRecord['assignTo'] }), [], [true]],
  ['gone', undefined, [], []],
])('a task that turns out to be %s is updated in the lists', (_, fresh, inTasks, inRequests) => {
  for (const lists of [myTasks, myForms]) {
    fill(lists('open').queryKey, [task(2)])
    showInLists(lists._def, '2', fresh)
  }
  expect(listed(myTasks._def)).toEqual(inTasks)
  expect(listed(myForms._def)).toEqual(inRequests)
})
