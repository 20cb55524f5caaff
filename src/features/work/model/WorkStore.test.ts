import { createRootStore, QueryClient } from 'mst-query'
import { GoneError } from '@/foundation/http/isMissing'
import { queryClient } from '@/foundation/query/queryClient'
import { endSession } from '@/foundation/state/session'
import { showSnackBar } from '@/overlays/hosts/calls'
import { WorkApi } from '../api/WorkApi'
import { WorkServices } from '../services/WorkServices'
import { createWorkStore } from './WorkStore'

jest.mock('@/overlays/hosts/calls', () => ({ showSnackBar: jest.fn() }))

const service = (ID: number, Name: string) => ({ ID, Name, DisplayName: Name, IsActive: 1 })
const IT = service(12, 'IT')
const HR = service(11, 'HR')

const RootStore = createRootStore({ workStore: createWorkStore() })
const createStore = () => new QueryClient({ RootStore }).init().rootStore.workStore
const settled = () => new Promise(setImmediate)

/** Delays the responses with the services. The returned function sends the response for a status. */
function holdAnswers() {
  const waiting = new Map<unknown, (names: object[] | Error) => void>()
  const ask = ({ status }: { status: unknown }) =>
    new Promise<any>((resolve, reject) =>
      waiting.set(status, (names) => (names instanceof Error ? reject(names) : resolve({ data: names }))),
    )
  jest.spyOn(WorkApi, 'getTaskService').mockImplementation(ask)
  jest.spyOn(WorkApi, 'getHistoryTaskService').mockImplementation(ask)
  return (status: string, names: object[] | Error) => {
    waiting.get(status)!(names)
    return settled()
  }
}

beforeEach(() => jest.restoreAllMocks())

test('a new status resets the selected service and ignores late services of the old status', async () => {
  const answer = holdAnswers()
  const store = createStore()
  store.changeTaskStatus('open')
  store.changeTaskStatus('other')
  await answer('other', [HR, { ...IT, DisplayName: null }, IT])
  await answer('open', [IT])
  expect(store.taskServices.map(({ ID }) => ID)).toEqual([11, 12])
  expect(store.taskFilter.category).toBeUndefined()

  store.changeTaskServiceById(11)
  store.changeTaskStatus('other')
  expect(store.taskFilter.category?.Name).toBe('HR')
  store.changeTaskServiceById(999)
  expect(store.taskFilter.category).toMatchObject({ ID: -1, Name: 'ALL' })
  store.changeTaskStatus(-1)
  expect(store.taskFilter).toMatchObject({ status: 'all', category: undefined })
})

test('a single service is selected automatically, and a failed request keeps the loaded services', async () => {
  const answer = holdAnswers()
  const store = createStore()
  store.changeTaskStatus('open')
  await answer('open', [IT])
  expect(store.taskFilter.category?.ID).toBe(12)
  store.changeTaskStatus('all')
  await answer('all', new Error('offline'))
  expect(store.taskServices).toHaveLength(1)
})

test('a sign-out resets the filters and ignores services that arrive late', async () => {
  const answer = holdAnswers()
  const store = createStore()
  store.changeTaskStatus('other')
  // The next user starts with the same status, so the status does not reveal that the response is late.
  void store.fetchTaskServices('open')
  endSession()
  store.reset()
  await answer('open', [HR, IT])
  expect([store.taskFilter.status, store.taskServices.length]).toEqual(['open', 0])
})

test('several drafts can be cancelled at once, and the list reloads after each of them', async () => {
  jest.spyOn(WorkServices, 'deleteRequestDraft').mockImplementation(async ({ id }) => id === 7)
  jest.spyOn(WorkServices, 'getRequestDetail').mockImplementation(async ({ id }) => {
    // Request 9 was cancelled, although its response was lost.
    throw id === '9' ? new GoneError() : new Error('lost')
  })
  const load = jest.spyOn(queryClient, 'invalidateQueries').mockResolvedValue()
  const { cancelDraftRequestMutation } = createStore()
  await Promise.all([7, 8, 9].map((id) => cancelDraftRequestMutation.mutate({ request: { id } })))
  expect(load).toHaveBeenCalledTimes(3)
  expect(showSnackBar).toHaveBeenCalledTimes(1)
})
