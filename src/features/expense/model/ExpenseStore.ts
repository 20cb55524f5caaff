import { types } from 'mobx-state-tree'
import { Decisions } from './decisions'

/**
 * Expense transactions: the list (`transactionList`), the opened ones (`transactionDetails`) and the user's
 * actions on them (`decisions`).
 */
export const ExpenseStore = Decisions.named('ExpenseStore').actions((self) => ({
  /**
   * Call at sign-out. Keeps the selected months and the chips for the user's own and pending transactions,
   * because they contain no user data.
   */
  resetStore() {
    self.resetList()
    self.transactionDetails.clear()
    self.setSubmitting(false)
  },
}))

export const createExpenseStore = () => types.optional(ExpenseStore, {})
