import type { Area } from '@/foundation/registries/areas'

export const requestFormsArea: Area = {
  screens: {},
  sheets: {},
}

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    leaveRequest: any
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
