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

test('a decision shows in the list and on the page at once, and a refusal changes nothing', async () => {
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

  // A refusal that looks like a success.
  answer({ error: { message: 'Too late' } })
  await decide('detail')
  expect([told(), first.isShowApprove, done.mock.calls.length]).toEqual(['fail', true, 0])

  answer({ data: { transactionID: first.id, status: 'cancel' } })
  const deciding = decide('detail')
  expect(expenseStore.isSubmitting).toBe(true)
  await deciding
  expect([told(), first.status, done.mock.calls.length]).toEqual(['success', 'canceled', 1])
  expect(expenseStore.isSubmitting).toBe(false)

  // Without a new status it only has nothing left to decide.
  answer({ data: { transactionID: second.id } })
  await decide('work-detail')
  expect([second.status, second.isShowApprove]).toEqual(['in_progress', false])

  // Opened from a link, a transaction has a page and no row.
  const { id } = expenseStore.transactions[2]
  await expenseStore.fetchTransactionDetail(id)
  expenseStore.resetList()
  const page = expenseStore.transactionDetailById(id)!.transactionInfo!
  answer({ data: { transactionID: id } })
  await decide('detail')
  expect(page.isShowApprove).toBe(false)
})
