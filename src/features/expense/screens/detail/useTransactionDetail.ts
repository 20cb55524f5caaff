import { useRoute } from '@react-navigation/native'
import { useStores } from '@/foundation/state/useStores'

/** What is known of the transaction that the screen shows. */
export function useTransactionDetail() {
  const { id } = (useRoute().params ?? {}) as { id?: number }
  return useStores().expenseStore.transactionDetailById(id)
}
