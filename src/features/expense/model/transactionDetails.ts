import { types } from 'mobx-state-tree'
import { sleep } from '@/foundation/helpers/sleep'
import { TransactionDetailModel } from './TransactionDetailModel'
import type { TransactionSnapshot } from './TransactionModel'

// Without anything to show yet, the screen first comes to rest.
const FIRST_LOAD_DELAY_MS = 300

/** One record for each transaction that was opened, until the person signs out. */
export const TransactionDetails = types
  .model('TransactionDetails', { transactionDetails: types.map(TransactionDetailModel) })
  .views((self) => ({
    transactionDetailById: (id?: number | null) => (id ? self.transactionDetails.get(String(id)) : undefined),
  }))
  .actions((self) => ({
    addDetail(transactionID: number, transactionInfo: TransactionSnapshot | null) {
      self.transactionDetails.put({ transactionID, transactionInfo })
    },
  }))
  .actions((self) => ({
    /** What the caller knows of the transaction already is shown until it has been loaded. Never fails. */
    async fetchTransactionDetail(id: number, initial?: TransactionSnapshot) {
      if (!self.transactionDetailById(id)) {
        try {
          self.addDetail(id, initial ?? null)
          if (!initial) await sleep(FIRST_LOAD_DELAY_MS)
        } catch {
          // There is no such transaction.
        }
      }
      await self.transactionDetailById(id)?.load()
    },
    fetchHistorySteps: async (id: number) => self.transactionDetailById(id)?.fetchHistorySteps(),
    fetchTransactionCost: async (id: number) => self.transactionDetailById(id)?.fetchTransactionCost(),
  }))
