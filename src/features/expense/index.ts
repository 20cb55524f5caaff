// What other features may use of expenses.
export { ExpenseApi } from './api/ExpenseApi'
export type { ServerBill, ServerBillPage } from './api/serverRecords'
