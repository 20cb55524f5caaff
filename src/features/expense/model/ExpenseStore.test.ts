import { types } from 'mobx-state-tree'
import { withLocalBackend } from '@/foundation/testing/localBackend'
import { dayjs } from '@/i18n/dayjs'
import { createExpenseStore } from './ExpenseStore'

const backend = withLocalBackend()
const LIST = '/expense/v1/me/transaction'
const DETAIL = `${LIST}/detail`

/** The store beside the one that tells who is signed in. */
async function signedIn() {
  await backend.signIn('linh.nguyen')
  const userStore = types.optional(types.model({ selfDomain: 'linh.nguyen' }), {})
  return types.model({ expenseStore: createExpenseStore(), userStore }).create().expenseStore
}
const asked = async () =>
  (await backend.requests(LIST)).filter(({ path }) => path === LIST).map(({ query }) => query)

test('the list goes on page by page and follows its filter, also while it loads', async () => {
  const store = await signedIn()
  await store.fetchTransactions()
  await store.fetchNextPageTransactions()
  expect(store.transactions).toHaveLength(30)
  expect(store.transactionsSectionMapped[0].title).toBe(store.transactions[0].expenseCycle.name)

  // Chosen while the first page is still on its way, and while a further one is.
  for (const load of [store.fetchTransactions, store.fetchNextPageTransactions]) {
    const loading = load()
    void store.onOpenTransaction()
    await loading
    const wanted = store.statusSelected.length > 0
    expect(store.transactions).toHaveLength(15)
    expect(store.transactions.every(({ status }) => status === 'in_progress')).toBe(wanted)
  }

  // A filter that was set without loading is not mixed with the rows of the one before.
  store.updateOwnerListFilteR(['bao.pham'])
  await store.fetchNextPageTransactions()
  expect(new Set(store.transactions.map(({ domain }) => domain))).toEqual(new Set(['bao.pham']))
  expect(store.currentPage).toBe(0)
})

test('what is asked for says all that was chosen', async () => {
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

test('a refused list keeps its rows, and nothing of a person outlives the sign-out', async () => {
  const store = await signedIn()
  await store.fetchTransactions()
  await backend.fail({ path: LIST, kind: 500, times: 1 })
  await store.onNeedMyAction()
  expect([store.isErrorTrans, store.isRefreshingTrans, store.transactions.length]).toEqual([true, false, 15])

  const late = store.fetchTransactions()
  store.resetStore()
  expect(store.isRefreshingTrans).toBe(false)
  await late
  expect([store.transactions.length, store.isNeedMyAction]).toEqual([0, true])
  await store.fetchTransactions()
  expect(store.transactions.length).toBeGreaterThan(0)
})

test('an expense that cannot be loaded says why, and never fails its caller', async () => {
  const store = await signedIn()
  await store.fetchTransactionDetail(5)
  const detail = store.transactionDetailById(5)!
  expect(detail).toMatchObject({ isLoading: false, isError: true, errorType: 'server-error' })
  await backend.fail({ path: DETAIL, kind: 403 })
  await store.fetchTransactionDetail(5)
  expect(detail).toMatchObject({ isError: true, errorType: 'permission', transactionInfo: null })

  // Whoever signs out leaves nothing behind, not even what is still on its way.
  const late = store.fetchTransactionDetail(5)
  store.resetStore()
  await late
  expect(store.transactionDetails.size).toBe(0)
})

test('the bills of a transaction follow their filter', async () => {
  const store = await signedIn()
  await store.onMyTransaction()
  const { id } = store.transactions.find(({ totalUseAmount }) => totalUseAmount > 0)!
  await store.fetchTransactionDetail(id)
  const detail = store.transactionDetailById(id)!
  // Whoever decides must not take bills that could not be had for none.
  await backend.fail({ path: `${DETAIL}/${id}/transaction-detail`, kind: 500, times: 1 })
  await detail.fetchChildTransaction()
  expect(detail.failedPageChildTrans).toBe(0)
  await detail.retryChildTransaction()
  expect(detail.failedPageChildTrans).toBeUndefined()
  expect(detail.transMapped.length).toBeGreaterThan(0)
  const loading = detail.fetchChildTransaction()
  void detail.onSearchTransaction('nothing like it')
  await loading
  const queries = (await backend.requests(`${DETAIL}/${id}/transaction-detail`)).map(({ query }) =>
    JSON.stringify(query),
  )
  expect(queries.at(-1)).toContain('nothing')
  expect(detail.isLoadingChildTransactions).toBe(false)
})
