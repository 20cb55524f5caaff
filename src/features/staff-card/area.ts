import { bare, defineRoutes, moving, plain } from '@/foundation/navigation/defineRoutes'
import type { Area } from '@/foundation/registries/areas'

export const staffCardArea: Area = {
  screens: {},
  sheets: {},
}

export const staffCardRoutes = defineRoutes({
  staffCard: { header: bare },
  parkingForm: {
    header: { ...plain, ...moving, hideTitle: true, gestureEnabled: false },
    path: 'parking-face-access',
  },
  enrollCameraParking: { header: { ...plain, hideTitle: true, gestureEnabled: false } },
})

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
