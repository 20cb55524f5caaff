import { when } from 'mobx'
import { getSnapshot, types } from 'mobx-state-tree'
import { endSession } from '@/foundation/state/session'
import { withLocalBackend } from '@/foundation/testing/localBackend'
import { dayjs } from '@/i18n/dayjs'
import { ExpenseApi } from '../api/ExpenseApi'
import { createExpenseStore } from './ExpenseStore'

const backend = withLocalBackend()
const LIST = '/expense/v1/me/transaction'
const DETAIL = `${LIST}/detail`

/** The expense store next to a user store, from which it reads the signed-in user. */
async function signedIn() {
  await backend.signIn('linh.nguyen')
  const userStore = types.optional(types.model({ selfDomain: 'linh.nguyen' }), {})
  return types.model({ expenseStore: createExpenseStore(), userStore }).create().expenseStore
}
type Store = Awaited<ReturnType<typeof signedIn>>
const signOut = (store: Store) => {
  endSession()
  store.resetStore()
}
const asked = async () =>
  (await backend.requests(LIST)).filter(({ path }) => path === LIST).map(({ query }) => query)

test('the list loads further pages and applies filter changes made while it is loading', async () => {
  const store = await signedIn()
  await store.fetchTransactions()
  await store.fetchNextPageTransactions()
  expect(store.transactions).toHaveLength(30)
  expect(store.transactionsSectionMapped[0].title).toBe(store.transactions[0].expenseCycle.name)

  // Change the filter while the first page is loading, then while the next page is loading.
  for (const load of [store.fetchTransactions, store.fetchNextPageTransactions]) {
    const loading = load()
    await store.onOpenTransaction()
    await loading
    const wanted = store.statusSelected.length > 0
    expect(store.transactions).toHaveLength(wanted ? 9 : 15)
    expect(store.transactions.every(({ status }) => status === 'in_progress')).toBe(wanted)
  }

  // After a filter change without a request, the next page must not be appended to the rows of the old
  // filter.
  store.updateOwnerListFilteR(['bao.pham'])
  await store.fetchNextPageTransactions()
  expect(new Set(store.transactions.map(({ domain }) => domain))).toEqual(new Set(['bao.pham']))
  expect(store.currentPage).toBe(0)
})

test('the request for transactions contains all selected filters', async () => {
  const store = await signedIn()
  store.updateOwnerListFilteR(['bao.pham', 'oliver.grant'])
  await store.changeStatusFilter(['completed', 'canceled'])
  await store.onMyTransaction()
  const now = new Date()
  const [year, before] = [now.getFullYear(), now.getMonth() - 2]
  const month = [new Date(year, before, 1), new Date(year, before + 1, 0, 23, 59, 59, 999)] as const
  await store.updateMonthFilter(...month)
  expect(store.monthFilterFormatted).toBe(dayjs(month[0]).format('MM.YYYY'))
  const always = { page: '0', size: '15', serviceTypes: '', isFlowActions: 'true' }
  const transactionStatus = 'completed,canceled'
  const owner = 'linh.nguyen'
  expect(await asked()).toEqual([
    { ...always, transactionStatus, owner: 'bao.pham,oliver.grant' },
    { ...always, transactionStatus, owner },
    {
      ...always,
      transactionStatus,
      owner,
      cycle: 'duration',
      cycleStartTime: month[0].toISOString(),
      cycleEndTime: month[1].toISOString(),
    },
  ])
  const cycles = new Set(store.transactions.map(({ expenseCycle }) => expenseCycle.name))
  expect([...cycles]).toEqual([dayjs(month[0]).format('MMMM YYYY')])
})

test('the list ends after its last page even if the total counts removed transactions', async () => {
  const store = await signedIn()
  await store.onNeedMyAction()
  const { flow_actions } = store.transactions[0]
  await ExpenseApi.doActionWorkflow({ action: 'reject', flowStepId: flow_actions.currentStepID, note: '' })
  const pages = Math.ceil(store.totalTrans / 15)
  for (let i = 0; i < pages; i++) await store.fetchNextPageTransactions()
  expect(store.isTransactionOver).toBe(true)
})

test.each([
  ['null in place of an empty list is no failure', {}, false],
  ['a refusal with status 200 is one', { error: 'Refused' }, true],
  ['an error beside a list is ignored', { data: [], error: 'Slow' }, false],
])('%s', async (_, more, isErrorTrans) => {
  const store = await signedIn()
  const data = { data: null, total: 0, ...more }
  const call = jest.spyOn(ExpenseApi, 'getMyTransactions')
  call.mockResolvedValueOnce({ data, status: 200, statusText: 'Success' })
  await store.fetchTransactions()
  expect(store).toMatchObject({ isErrorTrans, transactions: [] })
})

test('the list keeps its rows after a failed request, but not after a sign-out', async () => {
  const store = await signedIn()
  await store.fetchTransactions()
  // After a filter change, rows of the old filter are marked as outdated.
  for (const [load, isOutdated] of [
    [store.fetchTransactions, false],
    [store.onNeedMyAction, true],
  ] as const) {
    await backend.fail({ path: LIST, kind: 500, times: 1 })
    await load()
    const { isErrorTrans, isRefreshingTrans, transactions, pages } = store
    expect({ isErrorTrans, isRefreshingTrans, count: transactions.length }).toEqual({
      isErrorTrans: true,
      isRefreshingTrans: false,
      count: 15,
    })
    expect(pages.isOutdated).toBe(isOutdated)
  }

  const late = store.fetchTransactions()
  signOut(store)
  expect(store.isRefreshingTrans).toBe(false)
  await late
  expect([store.transactions.length, store.isNeedMyAction]).toEqual([0, true])
  await store.fetchTransactions()
  expect(store.transactions.length).toBeGreaterThan(0)
})

test('a transaction that fails to load reports the type of error and does not reject', async () => {
  const store = await signedIn()
  await store.fetchTransactionDetail(5)
  const detail = store.transactionDetailById(5)!
  expect(detail).toMatchObject({ isLoading: false, isError: true, errorType: 'server-error' })
  await backend.fail({ path: DETAIL, kind: 403 })
  await store.fetchTransactionDetail(5)
  expect(detail).toMatchObject({ isError: true, errorType: 'permission', transactionInfo: null })

  // A response that arrives after the sign-out is ignored.
  const late = store.fetchTransactionDetail(5)
  signOut(store)
  await late
  expect(store.transactionDetails.size).toBe(0)
})

/**
 * Opens a transaction with bills. Its initial record has another total, so that loading it changes the total.
 */
async function withBills(store: Store, totalUseAmount: number | null = 1) {
  await store.onMyTransaction()
  const row = store.transactions.find(({ totalUseAmount }) => totalUseAmount > 0)!
  const { id } = row
  store.addDetail(id, { ...getSnapshot(row), totalUseAmount })
  return { id, detail: store.transactionDetailById(id)!, path: `${DETAIL}/${id}/transaction-detail` }
}

test('the bills reload when the search text or the total of the transaction changes', async () => {
  const { detail, path } = await withBills(await signedIn())
  // A failed request must not look like a transaction without bills.
  for (const kind of [500, 'error200'] as const) {
    await backend.fail({ path, kind, times: 1 })
    await detail.fetchChildTransaction()
    expect(detail.billPages.isFailed).toBe(true)
  }
  detail.onResetFilter()
  await detail.billPages.retry()
  expect(detail.transMapped).toEqual([])
  await detail.load()
  await when(() => detail.transMapped.length > 0)
  expect(detail.totalFilter).toBe(0)

  await backend.fail({ path, delay: 200, times: 1 })
  const late = detail.fetchChildTransaction()
  await detail.onSearchTransaction(`#${detail.childTransactions[0].id}`)
  await late
  expect(detail.transMapped).toHaveLength(1)
  expect(detail.isLoadingChildTransactions).toBe(false)
})

test('a transaction without a total shows its bills', async () => {
  const { detail } = await withBills(await signedIn(), null)
  detail.onResetFilter()
  await detail.fetchChildTransaction()
  expect(detail.transMapped).not.toHaveLength(0)
})

test('a late response with the cost does not replace a newer one', async () => {
  const { id, detail } = await withBills(await signedIn())
  const [bill] = (await ExpenseApi.getChildTransByParent({ transactionId: id, page: 0, size: 1 })).data.data!
  const answer = await ExpenseApi.getCostByTransaction({ transactionId: id })
  let arrive = () => {}
  const late = new Promise<typeof answer>((resolve) => {
    arrive = () => resolve(answer)
  })
  jest.spyOn(ExpenseApi, 'getCostByTransaction').mockReturnValueOnce(late)
  const first = detail.fetchTransactionCost()
  const billStatus = bill.billStatus === 'correct' ? 'incorrect' : 'correct'
  await ExpenseApi.updateBillTransactionDetail({ transactionId: id, billId: bill.id, billStatus })
  await detail.fetchTransactionCost()
  const fresh = getSnapshot(detail.costDetail!)
  arrive()
  await first
  expect(detail.costDetail).toEqual(fresh)
})
