// What other features may import.
export { ExpenseApi } from './api/ExpenseApi'
export type { ServerBill, ServerBillPage } from './api/serverRecords'
