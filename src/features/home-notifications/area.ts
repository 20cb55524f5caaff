import type { Area } from '@/foundation/registries/areas'

export const homeNotificationsArea: Area = {
  screens: {},
  sheets: {},
}

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    homeMainScreen: undefined
    notification: undefined
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    notificationPermission: any
  }
}
