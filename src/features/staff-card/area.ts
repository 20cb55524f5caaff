import { bare, defineRoutes, moving, plain } from '@/foundation/navigation/defineRoutes'
import { defineArea } from '@/foundation/registries/areas'
import type { EnrollFailProps, PrepareMaskProps } from './sheets/FaceSheets'

export const staffCardArea = defineArea({
  screens: {
    staffCard: () => import('./screens/StaffCardStack'),
    parkingForm: () => import('./screens/ParkingFormScreen'),
    enrollCameraParking: () => import('./screens/EnrollCameraParking'),
  },
  sheets: {
    enrollFail: () => import('./sheets/FaceSheets').then((module) => module.EnrollFailSheet),
    enrollPrepareMask: () => import('./sheets/FaceSheets').then((module) => module.PrepareMaskSheet),
  },
})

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
    parkingForm: undefined
    enrollCameraParking: undefined
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    enrollPrepareMask: PrepareMaskProps
    enrollFail: EnrollFailProps
  }
}
