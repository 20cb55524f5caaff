import type { TaskRecord } from '@/features/work'

import { defineRoutes, lined, modal, moving } from '@/foundation/navigation/defineRoutes'

import { defineArea } from '@/foundation/registries/areas'
import type { ActionRecipientProps } from './sheets/ActionRecipientSheet'
import type { AddressSelectProps } from './sheets/AddressSelectSheet'
import type { CarrierSelectProps } from './sheets/CarrierSelectSheet'
import type { ShippingMethodProps } from './sheets/ShippingMethodSheet'

export const requestFormsArea = defineArea({
  screens: {
    leaveRequest: () => import('./screens/LeaveRequestScreen'),
    workFromHome: () => import('./screens/WFHRequestScreen'),
    shippingForm: () => import('./screens/ShippingFormScreen'),
    supportForm: () => import('./screens/SupportFormScreen'),
    feedbackForm: () => import('./screens/FeedbackFormScreen'),
  },
  sheets: {
    shippingMethod: () => import('./sheets/ShippingMethodSheet').then((module) => module.ShippingMethodSheet),
    addressSelect: () => import('./sheets/AddressSelectSheet').then((module) => module.AddressSelectSheet),
    carrierSelect: () => import('./sheets/CarrierSelectSheet').then((module) => module.CarrierSelectSheet),
    actionRecipient: () =>
      import('./sheets/ActionRecipientSheet').then((module) => module.ActionRecipientSheet),
  },
})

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

/** Options that a link selects in advance. */
export type SupportFormParams = { cateId?: number; subCateId?: number; requestTypeId?: number }

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    /** The request that the new one replaces. */
    leaveRequest: { data?: TaskRecord } | undefined
    workFromHome: { data?: TaskRecord } | undefined
    /** Without parameters, the form is for a new request. In a link, `taskId` is text. */
    shippingForm: { mode?: 'add' | 'edit'; taskId?: number | string } | undefined
    supportForm: SupportFormParams | undefined
    feedbackForm: SupportFormParams | undefined
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    shippingMethod: ShippingMethodProps
    addressSelect: AddressSelectProps
    actionRecipient: ActionRecipientProps
    carrierSelect: CarrierSelectProps
  }
}
