import { defineRoutes, lined, modal, moving, plain, tabHome } from '@/foundation/navigation/defineRoutes'
import type { Area } from '@/foundation/registries/areas'

export const expenseArea: Area = {
  screens: {},
  sheets: {},
}

export const expenseRoutes = defineRoutes({
  expenseHome: {
    tab: 'expense',
    header: { ...tabHome, txTitle: 'expense.moduleName', hideSearchIcon: true },
    address: 'expense',
  },
  transactionDetail: {
    header: { ...plain, ...moving, txTitle: 'expense.transactionDetail.headerTitle' },
    path: 'expense/transaction/detail',
    numbers: ['id'],
  },
  transactionActivities: { header: { ...plain, ...moving, title: 'Activities' }, needsCaller: true },
  expenseRejectForm: { header: { ...lined, ...modal, txTitle: 'general.confirmation' } },
  expenseDelegateForm: { header: { ...lined, ...modal, txTitle: 'general.confirmation' } },
  expenseApproveForm: { header: { ...lined, ...modal, txTitle: 'general.confirmation' } },
  expenseActivityDetail: { header: { ...lined, ...modal, txTitle: 'expense.transactionDetail.headerTitle' } },
  costAllocateRule: {
    header: { ...lined, ...modal, txTitle: 'expense.costAllocateRule.headerTitle' },
    needsCaller: true,
  },
})

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    expenseHome: any
    transactionDetail: any
    transactionActivities: any
    expenseRejectForm: any
    expenseDelegateForm: any
    expenseApproveForm: any
    expenseActivityDetail: any
    costAllocateRule: any
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    expenseActions: any
    calendarSelectSheet: any
    monthSelectSheetSheet: any
    expenseDelegateUserSheet: any
    usagePurposeSheet: any
    budgetAllocation: any
  }
}
