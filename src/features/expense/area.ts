import { defineRoutes, lined, modal, moving, plain, tabHome } from '@/foundation/navigation/defineRoutes'
import type { Area } from '@/foundation/registries/areas'
import type { ProgressStep } from './components/activities/ActivitiesProgress'
import type { ActivityRow } from './model/activityTimeline'
import type { ExpenseStatus } from './model/records'
import type { TransactionSnapshot } from './model/TransactionModel'
import type { MonthSelectSheetProps } from './sheets/MonthSelectSheetSheet'
import type { BudgetAllocationSheetProps, UsagePurposeSheetProps } from './sheets/OptionSheets'

export const expenseArea: Area = {
  screens: {
    expenseHome: () => import('./screens/home/ExpenseHomeScreen'),
    transactionDetail: () => import('./screens/detail/TransactionDetailScreen'),
    transactionActivities: () => import('./screens/activities/TransactionActivitiesScreen'),
    expenseActivityDetail: () => import('./screens/bill/ExpenseActivityDetailScreen'),
  },
  sheets: {
    monthSelectSheetSheet: () =>
      import('./sheets/MonthSelectSheetSheet').then((module) => module.MonthSelectSheetSheet),
    calendarSelectSheet: () =>
      import('./sheets/CalendarSelectSheet').then((module) => module.CalendarSelectSheet),
    usagePurposeSheet: () => import('./sheets/OptionSheets').then((module) => module.UsagePurposeSheet),
    budgetAllocation: () => import('./sheets/OptionSheets').then((module) => module.BudgetAllocationSheet),
  },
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
  expenseActivityDetail: {
    header: { ...lined, ...modal, txTitle: 'expense.transactionDetail.headerTitle' },
    numbers: ['transactionId', 'billId'],
  },
  costAllocateRule: {
    header: { ...lined, ...modal, txTitle: 'expense.costAllocateRule.headerTitle' },
    needsCaller: true,
  },
})

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    expenseHome: undefined
    /** With what a list knows of it already. */
    transactionDetail: { id: number; initData?: TransactionSnapshot }
    transactionActivities: { historyData: ActivityRow[]; currentStep?: ProgressStep; status: ExpenseStatus }
    expenseRejectForm: any
    expenseDelegateForm: any
    expenseApproveForm: any
    expenseActivityDetail: { transactionId: number; billId: number }
    costAllocateRule: any
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    expenseActions: any
    calendarSelectSheet: undefined
    monthSelectSheetSheet: MonthSelectSheetProps
    expenseDelegateUserSheet: any
    usagePurposeSheet: UsagePurposeSheetProps
    budgetAllocation: BudgetAllocationSheetProps
  }
}
