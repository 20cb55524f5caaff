import { useRoute } from '@react-navigation/native'
import { useStores } from '@/foundation/state/useStores'

/** The stored record of the transaction that the current screen shows. */
export function useTransactionDetail() {
  const { id } = (useRoute().params ?? {}) as { id?: number }
  return useStores().expenseStore.transactionDetailById(id)
}
