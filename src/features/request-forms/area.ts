import type { TaskRecord } from '@/features/work'

import { defineRoutes, lined, modal, moving } from '@/foundation/navigation/defineRoutes'

import type { Area } from '@/foundation/registries/areas'

export const requestFormsArea: Area = {
  screens: {
    leaveRequest: () => import('./screens/LeaveRequestScreen'),
  },
  sheets: {},
}

export const requestFormsRoutes = defineRoutes({
  leaveRequest: { header: { ...lined, ...moving, txTitle: 'work.leaveRequest' }, path: 'leave-request-form' },
  workFromHome: {
    header: { ...lined, ...moving, txTitle: 'work.wfhScreen.headerTitle' },
    path: 'wfh-request-form',
  },
  shippingForm: { header: { ...lined, ...moving, txTitle: 'work.shippingForm' }, path: 'send-parcel-form' },
  supportForm: {
    header: { ...lined, ...modal, txTitle: 'supportCenter.supportForm.headerTitle' },
    path: 'support-center/support-form',
    numbers: ['cateId', 'subCateId', 'requestTypeId'],
  },
  feedbackForm: {
    header: { ...lined, ...modal, txTitle: 'supportCenter.feedbackForm.headerTitle' },
    path: 'support-center/feedback-form',
    numbers: ['cateId', 'subCateId', 'requestTypeId'],
  },
})

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    /** The request that the new one replaces. */
    leaveRequest: { data?: TaskRecord } | undefined
    workFromHome: any
    shippingForm: any
    supportForm: any
    feedbackForm: any
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    shippingMethod: any
    addressSelect: any
    actionRecipient: any
    carrierSelect: any
  }
}
