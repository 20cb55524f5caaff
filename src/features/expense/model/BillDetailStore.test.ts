import { getSnapshot, types } from 'mobx-state-tree'
import { endSession } from '@/foundation/state/session'
import { withLocalBackend } from '@/foundation/testing/localBackend'
import { ExpenseApi } from '../api/ExpenseApi'
import { createBillDetailStore } from './BillDetailStore'
import { createExpenseStore } from './ExpenseStore'
import type { BillStatus } from './records'

const backend = withLocalBackend()
const PATH = '/expense/v1/me/transaction'

/** Signs in and opens the first bill that `isWanted` accepts, with the stores that its review needs. */
async function signedIn(isWanted: (bill: { purpose?: number; budget?: number }) => boolean = () => true) {
  await backend.signIn('linh.nguyen')
  const userStore = types.optional(types.model({ selfDomain: 'linh.nguyen' }), {})
  const { expenseStore, billDetailStore: store } = types
    .model({ expenseStore: createExpenseStore(), billDetailStore: createBillDetailStore(), userStore })
    .create()
  await expenseStore.fetchTransactions()
  // The order of the demo transactions depends on the current date.
  for (let position = 0; ; position++) {
    if (position === expenseStore.transactions.length) await expenseStore.fetchNextPageTransactions()
    const known = expenseStore.transactions[position]
    if (!known) throw new Error('No transaction has such a bill')
    const transactionId = known.id
    expenseStore.addDetail(transactionId, getSnapshot(known))
    const transaction = expenseStore.transactionDetailById(transactionId)!
    await transaction.fetchChildTransaction()
    const row = transaction.childTransactions.find(({ actualUsagePurpose, budgetTypeSelect }) =>
      isWanted({ purpose: actualUsagePurpose?.id, budget: budgetTypeSelect?.id }),
    )
    if (!row) continue
    const place = { transactionId, billId: row.id }
    await store.fetchBill(place)
    return { store, place, transaction, row, bill: store.billById(row.id)! }
  }
}

test('a new purpose selects an allowed budget, and a saved review also updates the list of bills', async () => {
  // A visit to a customer (purpose 1), paid by the department (budget 2).
  const { store, place, row, bill } = await signedIn(({ purpose, budget }) => purpose === 1 && budget === 2)
  const choose = (id: number) =>
    bill.updateCurrentIndexPurpose(bill.asset.usagePurposes.findIndex((purpose) => purpose.id === id))
  expect(bill.isChangedInfo).toBe(false)

  choose(6)
  expect(bill.currentBudgetTypeCode).toBe('BC02') // this purpose allows it, too
  choose(3)
  expect(bill.currentBudgetTypeCode).toBe('BC03') // the only budget of this purpose
  choose(12)
  expect(bill.currentBudgetTypeCode).toBe('BC02')
  choose(1)
  expect(bill.isChangedInfo).toBe(false)

  choose(3)
  bill.toggleCurrentStatus()
  bill.updateTextComment('Please look again')
  const { currentStatus } = bill
  await backend.fail({ path: PATH, kind: 500, times: 1 })
  await store.saveBill(place)
  expect(bill).toMatchObject({ textComment: 'Please look again', isChangedInfo: true })
  await store.saveBill(place)
  expect(bill).toMatchObject({ textComment: '', isChangedInfo: false, billStatus: currentStatus })
  expect(bill.comments.at(-1)?.content).toBe('Please look again')
  expect(row).toMatchObject({
    billStatus: currentStatus,
    actualUsagePurpose: { id: 3 },
    budgetTypeSelect: { typeCode: 'BC03' },
  })
})

test('a saved review keeps a purpose that is no longer offered', async () => {
  const { store, place, row, bill } = await signedIn(({ purpose }) => purpose === 90)
  expect(bill).toMatchObject({ currentIndexPurpose: -1, currentBudgetTypeIndex: -1, isChangedInfo: false })
  expect(bill.currentBudgetTypeCode).toBeUndefined()
  bill.updateTextComment('Old, but right')
  await store.saveBill(place)
  expect(row.actualUsagePurpose?.id).toBe(90)

  // A response that arrives after the sign-out is ignored.
  const late = store.fetchBill(place)
  endSession()
  store.resetStore()
  await late
  expect(store.bills.size).toBe(0)
})

test('saving a review does not overwrite fields that only changed on the server', async () => {
  const { store, place, bill } = await signedIn(({ purpose, budget }) => purpose === 1 && budget === 2)
  const elsewhere = (billStatus: BillStatus) =>
    ExpenseApi.updateBillTransactionDetail({
      ...place,
      billStatus,
      actualUsagePurposeID: 3,
      budgetTypeSelect: 3,
    })
  bill.updateTextComment('Seen')
  await elsewhere('incorrect')
  await store.fetchBill(place)
  expect(bill).toMatchObject({
    currentStatus: 'incorrect',
    currentBudgetTypeCode: 'BC03',
    textComment: 'Seen',
  })
  await elsewhere('correct')
  await store.saveBill(place)
  expect(bill).toMatchObject({ billStatus: 'correct', actualUsagePurposeID: 3, isChangedInfo: false })
})

test.each([
  ['is lost', () => Promise.reject(new Error('Lost'))],
  ['cannot be read', (answer: object) => ({ ...answer, data: {} })],
])('a note is saved only once if the response %s', async (_, spoil) => {
  const { store, place, bill } = await signedIn()
  const { length } = bill.comments
  const save = ExpenseApi.updateBillTransactionDetail
  jest
    .spyOn(ExpenseApi, 'updateBillTransactionDetail')
    .mockImplementationOnce(async (review) => spoil(await save(review)) as ReturnType<typeof save>)
  // The request that checks whether the note was saved fails, too.
  const read = jest.spyOn(ExpenseApi, 'getBillTransactionDetail')
  bill.updateTextComment('Once')
  const saving = store.saveBill(place)
  await new Promise(setImmediate)
  read.mockRejectedValueOnce(new Error('Lost'))
  await saving
  expect(bill.textComment).toBe('Once')
  await store.saveBill(place)
  expect(bill.comments).toHaveLength(length + 1)
  expect(bill.isChangedInfo).toBe(false)
})
