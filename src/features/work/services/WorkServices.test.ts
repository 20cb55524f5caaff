import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { GoneError } from '@/foundation/http/isMissing'
import { withLocalBackend } from '@/foundation/testing/localBackend'
import { crashReporter } from '@/platform/crash'
import { WorkHelper } from './WorkHelper'
import { WorkServices } from './WorkServices'

jest.mock('@/platform/crash', () => ({ crashReporter: { recordError: jest.fn(), log: jest.fn() } }))

const TASKS = '/integration/api/zuridor/task'
const backend = withLocalBackend()
beforeEach(async () => {
  jest.restoreAllMocks()
  await backend.signIn('linh.nguyen')
})

const all = { page: 0, pageSize: 500, keyWord: '' }

test('every task, request and handled task of the company can be read', async () => {
  const lists = [
    await WorkServices.getTaskList({ ...all, status: 'open' }),
    await WorkServices.getTaskList({ ...all, status: 'other' }),
    await WorkServices.getRequestList({ ...all, status: 'all' }),
  ]
  for (const list of lists) {
    expect(list!.data.length).toBeGreaterThanOrEqual(60)
    expect([list!.received, list!.total]).toEqual([list!.data.length, list!.data.length])
  }
  const [open, handled] = lists
  expect(new Set(open!.data.map(({ taskService }) => taskService.type)).size).toBe(12)
  // A row of the history has its own id, in addition to the id of its task.
  const wrapped = handled!.data.find(({ id, uniqueId }) => id !== uniqueId)!
  expect(await WorkServices.getTaskDetail({ id: String(wrapped.id) })).toMatchObject({ id: wrapped.id })
  expect((await WorkServices.getPendingWork()).task).toBe(open!.total)
})

test('a page leaves out an unreadable row but counts it as received', async () => {
  const format = WorkHelper.formatTask
  let calls = 0
  jest.spyOn(WorkHelper, 'formatTask').mockImplementation((row, kind) => {
    if (++calls === 2) throw new Error('odd row')
    return format(row, kind)
  })
  const page = await WorkServices.getTaskList({ page: 0, status: 'open', keyWord: '' })
  expect([page!.data.length, page!.received]).toEqual([4, 5])
  expect(crashReporter.recordError).toHaveBeenCalledWith(new Error('odd row'))
})

test('requests for lists contain only the filters that are set', async () => {
  const queries = async (path: string) => (await backend.requests(path)).map(({ query }) => query)
  for (const serviceID of [-1, 0, undefined, 7]) {
    await WorkServices.getTaskList({ page: 2, status: 'open', keyWord: '', serviceID })
  }
  const plain = { page: '2', pageSize: '5', orderBy: 'DESC', status: 'open', keyword: '' }
  expect(await queries(TASKS)).toEqual([plain, plain, plain, { ...plain, serviceName: '7' }])
  await WorkServices.getRequestList({ page: 0, status: 'other', keyWord: 'x' })
  expect((await queries(TASKS)).at(-1)).toMatchObject({ isRequest: 'true', status: 'other', keyword: 'x' })
  await WorkServices.getTaskServiceName({ status: -1 })
  await WorkServices.getTaskServiceName({ status: 'other' })
  expect((await queries(`${TASKS}/serviceName`)).at(-2)).toEqual({ isRequest: 'false', status: 'all' })
  expect(await queries(`${TASKS}/serviceNameHistory`)).toEqual([{ status: 'other' }])
})

test('missing records, failed requests and rejected cancellations have different results', async () => {
  await expect(WorkServices.getTaskDetail({ id: '1' })).rejects.toThrow(GoneError)
  const { data } = (await WorkServices.getRequestList({ ...all, status: 'open' }))!
  const draft = data.find(({ status }) => status.value === 'draft')!
  const filed = data.find(({ status }) => status.value === 'open')!
  expect(await WorkServices.deleteRequestDraft(filed)).toBe(false)
  expect(await WorkServices.deleteRequestDraft(draft)).toBe(true)
  await expect(WorkServices.getRequestDetail({ id: String(draft.id) })).rejects.toThrow(GoneError)

  await backend.fail({ path: TASKS, kind: 500 })
  expect(await WorkServices.getTaskList({ ...all, status: 'open' })).toBeUndefined()
  expect(await WorkServices.getTaskServiceName({ status: 'other' })).toEqual([])
  await expect(WorkServices.getTaskServiceName({ status: 'open' })).rejects.toThrow('500')
})

test.each<[number | 'record' | 'error200' | 'sso', boolean]>([
  ['record', true],
  ['error200', false],
  ['sso', false],
  [400, false],
  [401, false],
  [404, false],
  [500, false],
])('a parcel counts as cancelled after the response %s: %s', async (kind, success) => {
  const signedOut = jest.fn()
  const subscription = MyEventEmitter.addListener('serverUnAuthorized', signedOut)
  await backend.fail({ path: '/integration/api/v3/postal/cancelDomesticShipping', kind })
  expect(await WorkServices.cancelTask({ taskID: 5, note: '' })).toEqual({ success })
  expect(signedOut).toHaveBeenCalledTimes(kind === 401 ? 1 : 0)
  subscription.remove()
})

test('a task can be approved only once, and a delegated task is listed for the new assignee', async () => {
  const { data } = (await WorkServices.getTaskList({ ...all, status: 'open' }))!
  const [first, second, third] = data.filter(({ taskService }) => taskService.type === 'IT')
  const approval = { taskId: first.id, note: 'Fine' }
  expect(await WorkServices.approveTask(approval)).toBe(true)
  expect(await WorkServices.approveTask(approval)).toBe(false)
  expect(await WorkServices.rejectTask({ taskId: second.id })).toBe(true)
  expect(await WorkServices.getTaskDetail({ id: String(first.id) })).toMatchObject({ hasActionTask: false })

  const delegation = { taskId: third.id, note: '', delegateDomain: 'Mai.Tran' }
  expect(await WorkServices.delegateTask(delegation)).toBe(true)
  await backend.signIn('mai.tran')
  const found = (await WorkServices.getTaskList({ ...all, status: 'open' }))!.data
  expect(found.find(({ id }) => id === third.id)).toMatchObject({ hasActionTask: true })
})

test('a parcel can be cancelled until the carrier has it, and every QR code is different', async () => {
  const { data } = (await WorkServices.getRequestList({ ...all, status: 'open' }))!
  const ids = data.filter(({ type }) => type.value === 'af_postal_request').map(({ id }) => id)
  const [free, gone] = ids
  expect(await WorkServices.cancelTask({ taskID: gone, note: '' })).toEqual({ success: false, status: true })
  const code = () => WorkServices.getValueQRCode({ taskID: String(free) })
  expect(await code()).not.toBe(await code())
  expect(await WorkServices.cancelTask({ taskID: free, note: '' })).toEqual({ success: true })
  const processing = data.find(({ id, status }) => ids.includes(id) && status.value === 'processing')!
  await expect(WorkServices.getValueQRCode({ taskID: String(processing.id) })).rejects.toThrow('QR Code')
})
