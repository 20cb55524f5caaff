// What other features may import.
export { ExpenseApi } from './api/ExpenseApi'
export type { ServerBill } from './api/serverRecords'
export { rowsOf } from './services/ExpenseHelper'
