import { types } from 'mobx-state-tree'
import { Decisions } from './decisions'

/** Expense transactions: the list (`transactionList`), what was opened (`transactionDetails`), and `decisions`. */
export const ExpenseStore = Decisions.named('ExpenseStore').actions((self) => ({
  /** At sign-out. The chips and the month stay. */
  resetStore() {
    self.resetList()
    self.transactionDetails.clear()
    self.setSubmitting(false)
  },
}))

export const createExpenseStore = () => types.optional(ExpenseStore, {})
