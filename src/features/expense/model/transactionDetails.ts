import { types } from 'mobx-state-tree'
import { sleep } from '@/foundation/helpers/sleep'
import { TransactionDetailModel } from './TransactionDetailModel'
import type { TransactionSnapshot } from './TransactionModel'

// Delays the first request for a transaction that is opened without initial data, so that its response does
// not re-render the screen during the opening animation.
const FIRST_LOAD_DELAY_MS = 300

/** One record for each transaction that was opened. They stay until the user signs out. */
export const TransactionDetails = types
  .model('TransactionDetails', { transactionDetails: types.map(TransactionDetailModel) })
  .views((self) => ({
    transactionDetailById: (id?: number | null) => (id ? self.transactionDetails.get(String(id)) : undefined),
  }))
  .actions((self) => ({
    /** Adds the record of an opened transaction, with the data that the caller already has. */
    addDetail(transactionID: number, transactionInfo: TransactionSnapshot | null = null) {
      if (self.transactionDetailById(transactionID)) return
      try {
        self.transactionDetails.put({ transactionID, transactionInfo })
      } catch {
        // The id or the initial data is invalid. The id can come from a link.
      }
    },
  }))
  .actions((self) => ({
    /** Loads a transaction. Shows `initial` until the response arrives. Never rejects. */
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
