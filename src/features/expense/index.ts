// What other features may use of expenses.
export { ExpenseApi, type ServerBill, type ServerBillPage } from './api/ExpenseApi'
