import { defineRoutes, plain } from '@/foundation/navigation/defineRoutes'
import { defineArea } from '@/foundation/registries/areas'

export const homeNotificationsArea = defineArea({
  screens: {
    homeMainScreen: () => import('./screens/DashboardScreen'),
    notification: () => import('./screens/NotificationScreen'),
  },
  sheets: {
    notificationPermission: () =>
      import('./sheets/NotificationPermissionSheet').then((module) => module.NotificationPermissionSheet),
  },
})

export const homeNotificationsRoutes = defineRoutes({
  homeMainScreen: {
    tab: 'home',
    header: { headerShown: true, showLogo: true, hideTitle: true, showAvatar: true },
    address: '',
  },
  notification: { header: { ...plain, txTitle: 'notification.moduleName' } },
})

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    homeMainScreen: undefined
    notification: undefined
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    notificationPermission: undefined
  }
}
