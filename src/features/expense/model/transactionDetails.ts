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
    /** Makes room for a transaction that is opened, with what its caller knows of it. */
    addDetail(transactionID: number, transactionInfo: TransactionSnapshot | null = null) {
      if (self.transactionDetailById(transactionID)) return
      try {
        self.transactionDetails.put({ transactionID, transactionInfo })
      } catch {
        // There is no such transaction.
      }
    },
  }))
  .actions((self) => ({
    /** What the caller knows of the transaction already is shown until it has been loaded. Never fails. */
    async fetchTransactionDetail(id: number, initial?: TransactionSnapshot) {
      if (!self.transactionDetailById(id)) {
        self.addDetail(id, initial)
        if (!initial) await sleep(FIRST_LOAD_DELAY_MS)
      }
      await self.transactionDetailById(id)?.load()
    },
    fetchHistorySteps: async (id: number) => self.transactionDetailById(id)?.fetchHistorySteps(),
    fetchTransactionCost: async (id: number) => self.transactionDetailById(id)?.fetchTransactionCost(),
  }))
