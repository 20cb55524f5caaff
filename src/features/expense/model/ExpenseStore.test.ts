import { withLocalBackend } from '@/foundation/testing/localBackend'
import { createExpenseStore } from './ExpenseStore'

const backend = withLocalBackend()
const DETAIL = '/expense/v1/me/transaction/detail'

test('an expense that cannot be loaded says why, and never fails its caller', async () => {
  await backend.signIn('linh.nguyen')
  const store = createExpenseStore().create()
  await store.fetchTransactionDetail(5)
  const detail = store.transactionDetails.get('5')!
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
