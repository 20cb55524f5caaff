import { types } from 'mobx-state-tree'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { withLocalBackend } from '@/foundation/testing/localBackend'
import { showActionStatus } from '@/overlays/hosts/calls'
import { ExpenseApi } from '../api/ExpenseApi'
import { createExpenseStore } from './ExpenseStore'

jest.mock('@/foundation/helpers/sleep', () => ({ sleep: async () => undefined }))
jest.mock('@/overlays/hosts/calls', () => ({ showActionStatus: jest.fn() }))

const backend = withLocalBackend()
const answer = (data: object) =>
  jest
    .spyOn(ExpenseApi, 'doActionWorkflow')
    .mockResolvedValueOnce({ data, status: 200, statusText: 'Success' })

test('an accepted action updates the list and the opened transaction at once, a rejected one neither', async () => {
  await backend.signIn('linh.nguyen')
  const userStore = types.optional(types.model({ selfDomain: 'linh.nguyen' }), {})
  const { expenseStore } = types.model({ expenseStore: createExpenseStore(), userStore }).create()
  const done = jest.fn()
  MyEventEmitter.addListener('doneActionTask', done)
  await expenseStore.onNeedMyAction()
  const [first, second] = expenseStore.transactions
  const decide = (source: 'detail' | 'work-detail') =>
    expenseStore.requestDoAction({ action: 'approve', flowStepId: 1, note: '' }, source)
  const told = () => jest.mocked(showActionStatus).mock.lastCall?.[0].status

  // The server rejects the action with status 200.
  answer({ error: { message: 'Too late' } })
  await decide('detail')
  expect([told(), first.isShowApprove, done.mock.calls.length]).toEqual(['fail', true, 0])

  answer({ data: { transactionID: first.id, status: 'cancel' } })
  const deciding = decide('detail')
  expect(expenseStore.isSubmitting).toBe(true)
  await deciding
  expect([told(), first.status, done.mock.calls.length]).toEqual(['success', 'canceled', 1])
  expect(expenseStore.isSubmitting).toBe(false)

  // If the response has no new status, only the actions are removed.
  answer({ data: { transactionID: second.id } })
  await decide('work-detail')
  expect([second.status, second.isShowApprove]).toEqual(['in_progress', false])

  // A transaction that was opened from a link is not in the list.
  const { id } = expenseStore.transactions[2]
  await expenseStore.fetchTransactionDetail(id)
  expenseStore.resetList()
  const detail = expenseStore.transactionDetailById(id)!
  const busy = () => [expenseStore.isSubmitting, detail.isSettling]
  const held = jest.fn()
  MyEventEmitter.addListener('expenseDecided', () => held(...busy()))
  answer({ data: { transactionID: id } })
  await decide('detail')
  expect(detail.transactionInfo!.isShowApprove).toBe(false)
  // Until the tasks have been updated, only the forms of this transaction are busy.
  expect([held.mock.calls, busy()]).toEqual([[[false, true]], [false, false]])
})

test('an action whose response was lost reports the new status of the transaction', async () => {
  await backend.signIn('linh.nguyen')
  const userStore = types.optional(types.model({ selfDomain: 'linh.nguyen' }), {})
  const { expenseStore } = types.model({ expenseStore: createExpenseStore(), userStore }).create()
  await expenseStore.onNeedMyAction()
  const [row] = expenseStore.transactions
  const { doActionWorkflow } = ExpenseApi
  jest.spyOn(ExpenseApi, 'doActionWorkflow').mockImplementationOnce(async (decision) => {
    await doActionWorkflow(decision)
    throw new Error('Lost')
  })
  const onDecided = jest.fn()
  const decision = { action: 'reject', flowStepId: row.flow_actions.currentStepID, note: '' } as const
  await expenseStore.requestDoAction(decision, 'detail', { isInFront: () => true, onDecided })
  expect(showActionStatus).toHaveBeenLastCalledWith(
    expect.objectContaining({ status: 'warning', description: 'Canceled' }),
  )
  expect([row.status, onDecided.mock.calls.length]).toEqual(['canceled', 1])
})

test('a transaction needs one approval per step, and only from the assignee of that step', async () => {
  await backend.signIn('linh.nguyen')
  const mine = { page: 0, size: 200, transactionStatus: [], serviceTypes: [], needMyAction: true } as const
  const { data } = (await ExpenseApi.getMyTransactions(mine)).data
  // Not verified yet, so the first approval only verifies the transaction.
  const { id, flow_actions } = data!.find((transaction) => transaction.id % 2 === 0)!
  const first = flow_actions.currentStepID
  const read = async () => (await ExpenseApi.getTransactionDetail({ id })).data.data
  const approve = async (flowStepId: number) =>
    (await ExpenseApi.doActionWorkflow({ action: 'approve', flowStepId, note: 'Fine' })).data.data

  expect(await approve(first)).toEqual({ transactionID: id })
  expect(await approve(first)).toBeUndefined()
  const { status, pic, flow_actions: now } = await read()
  expect([status, pic.domain === 'linh.nguyen', now.actions]).toEqual(['in_progress', false, []])
  await expect(approve(now.currentStepID)).rejects.toMatchObject({ response: { status: 403 } })

  await backend.signIn(pic.domain)
  expect((await read()).flow_actions.actions).toContain('approve')
  expect(await approve(now.currentStepID)).toEqual({ transactionID: id, status: 'completed' })
  const { activity } = (await ExpenseApi.getTransactionHistorySteps({ transactionId: id })).data.data
  expect(activity.slice(0, 2).map(({ createdBy }) => createdBy)).toEqual([pic.domain, 'linh.nguyen'])
})
