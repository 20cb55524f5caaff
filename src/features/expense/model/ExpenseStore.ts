import { applySnapshot, types } from 'mobx-state-tree'

export const ExpenseStore = types
  .model('ExpenseStore', {
    statusList: types.optional(types.array(types.string), [
      'in_progress',
      'completed',
      'completed_expired',
      'canceled',
    ]),
  })
  .actions((self) => ({
    resetStore() {
      applySnapshot(self, {})
    },
  }))

export const createExpenseStore = () => types.optional(ExpenseStore, {})
