import {
  defineRoutes,
  lined,
  modal,
  moving,
  plain,
  type ScreenRoute,
  tabHome,
} from '@/foundation/navigation/defineRoutes'
import { defineArea } from '@/foundation/registries/areas'
import type { ProgressStep } from './components/activities/ActivitiesProgress'
import type { ActivityRow } from './model/activityTimeline'
import type { AllocateSnapshot } from './model/InspectCostRuleModel'
import type { ExpenseStatus } from './model/records'
import type { TransactionSnapshot } from './model/TransactionModel'
import type { DecisionPlace } from './screens/decision/useDecision'
import type { ExpenseActionSheetProps } from './sheets/decision/ExpenseActionSheet'
import type { ExpenseDelegateUserSheetProps } from './sheets/decision/ExpenseDelegateUserSheet'
import type { MonthSelectSheetProps } from './sheets/MonthSelectSheetSheet'
import type { BudgetAllocationSheetProps, UsagePurposeSheetProps } from './sheets/OptionSheets'

export const expenseArea = defineArea({
  screens: {
    expenseHome: () => import('./screens/home/ExpenseHomeScreen'),
    transactionDetail: () => import('./screens/detail/TransactionDetailScreen'),
    transactionActivities: () => import('./screens/activities/TransactionActivitiesScreen'),
    expenseActivityDetail: () => import('./screens/bill/ExpenseActivityDetailScreen'),
    expenseApproveForm: () => import('./screens/decision/ExpenseApproveFormScreen'),
    expenseRejectForm: () => import('./screens/decision/ExpenseRejectFormScreen'),
    expenseDelegateForm: () => import('./screens/decision/ExpenseDelegateFormScreen'),
    costAllocateRule: () => import('./screens/decision/CostAllocateRuleScreen'),
  },
  sheets: {
    monthSelectSheetSheet: () =>
      import('./sheets/MonthSelectSheetSheet').then((module) => module.MonthSelectSheetSheet),
    calendarSelectSheet: () =>
      import('./sheets/CalendarSelectSheet').then((module) => module.CalendarSelectSheet),
    usagePurposeSheet: () => import('./sheets/OptionSheets').then((module) => module.UsagePurposeSheet),
    budgetAllocation: () => import('./sheets/OptionSheets').then((module) => module.BudgetAllocationSheet),
    expenseActions: () =>
      import('./sheets/decision/ExpenseActionSheet').then((module) => module.ExpenseActionSheet),
    expenseDelegateUserSheet: () =>
      import('./sheets/decision/ExpenseDelegateUserSheet').then((module) => module.ExpenseDelegateUserSheet),
  },
})

const decisionForm: ScreenRoute = {
  header: { ...lined, ...modal, txTitle: 'general.confirmation' },
  numbers: ['id'],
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
  expenseRejectForm: decisionForm,
  expenseDelegateForm: decisionForm,
  expenseApproveForm: decisionForm,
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
    /** `initData` is the record from the list, shown until the transaction has been loaded. */
    transactionDetail: { id: number; initData?: TransactionSnapshot }
    transactionActivities: {
      /** The transaction's id. With it, the screen also shows history that is loaded after it opened. */
      id?: number
      historyData: ActivityRow[]
      currentStep?: ProgressStep
      status: ExpenseStatus
    }
    expenseRejectForm: DecisionPlace
    expenseDelegateForm: DecisionPlace
    expenseApproveForm: DecisionPlace
    expenseActivityDetail: { transactionId: number; billId: number }
    costAllocateRule: { data: AllocateSnapshot[] }
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    expenseActions: ExpenseActionSheetProps
    calendarSelectSheet: undefined
    monthSelectSheetSheet: MonthSelectSheetProps
    expenseDelegateUserSheet: ExpenseDelegateUserSheetProps
    usagePurposeSheet: UsagePurposeSheetProps
    budgetAllocation: BudgetAllocationSheetProps
  }
}

declare module '@/foundation/events/appEvents' {
  interface AppEvents {
    /** The signed-in user has approved, rejected or delegated the transaction with this id. */
    expenseDecided: number
  }
}
