import { isAxiosError } from 'axios'
import { applySnapshot, flow, isAlive, types } from 'mobx-state-tree'
import { sleep } from '@/foundation/helpers/sleep'
import { ExpenseApi, type ServerTransaction } from '../api/ExpenseApi'

// Without anything to show yet, the screen first comes to rest.
const FIRST_LOAD_DELAY_MS = 300

/** One expense, as it was last loaded. */
const TransactionDetailModel = types
  .model('TransactionDetail', {
    transactionID: types.identifierNumber,
    transactionInfo: types.maybeNull(types.frozen<ServerTransaction>()),
    /** Who can help when it may not be seen. */
    supportContactId: types.maybeNull(types.string),
  })
  .volatile(() => ({
    isLoading: true,
    isError: false,
    errorType: undefined as 'permission' | 'server-error' | undefined,
  }))
  .actions((self) => ({
    /** Never fails: what went wrong is told by the record, and what it held before stays. */
    load: flow(function* () {
      self.isError = false
      self.isLoading = true
      try {
        const answer: Awaited<ReturnType<typeof ExpenseApi.getTransactionDetail>> =
          yield ExpenseApi.getTransactionDetail({ id: self.transactionID })
        if (!answer.data.data) throw new Error('No such transaction')
        if (isAlive(self)) self.transactionInfo = answer.data.data
      } catch (error) {
        if (!isAlive(self)) return
        if (isAxiosError<{ contactId?: string }>(error)) {
          self.errorType = error.response?.status === 403 ? 'permission' : 'server-error'
          self.supportContactId = error.response?.data?.contactId ?? null
        }
        self.isError = true
      } finally {
        if (isAlive(self)) self.isLoading = false
      }
    }),
  }))

export const ExpenseStore = types
  .model('ExpenseStore', {
    statusList: types.optional(types.array(types.string), [
      'in_progress',
      'completed',
      'completed_expired',
      'canceled',
    ]),
    /** One record for each expense that was opened. */
    transactionDetails: types.map(TransactionDetailModel),
  })
  .actions((self) => ({
    resetStore() {
      applySnapshot(self, {})
    },

    /** What the caller knows of the transaction already is shown until it has been loaded. */
    fetchTransactionDetail: flow(function* (id: number, initial?: ServerTransaction) {
      if (!self.transactionDetails.has(String(id))) {
        self.transactionDetails.put({ transactionID: id, transactionInfo: initial ?? null })
        if (!initial) yield sleep(FIRST_LOAD_DELAY_MS)
      }
      const detail = self.transactionDetails.get(String(id))
      if (detail) yield detail.load()
    }),
  }))

export const createExpenseStore = () => types.optional(ExpenseStore, {})
