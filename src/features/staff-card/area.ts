import type { Area } from '@/foundation/registries/areas'

export const staffCardArea: Area = {
  screens: {},
  sheets: {},
}

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    staffCard: undefined
    parkingForm: any
    enrollCameraParking: any
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    enrollPrepareMask: any
    enrollFail: any
  }
}
