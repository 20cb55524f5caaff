import type { Area } from '@/foundation/registries/areas'

export const expenseArea: Area = {
  screens: {},
  sheets: {},
}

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
