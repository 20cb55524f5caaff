import type { Area } from '@/foundation/registries/areas'

export const shellArea: Area = {
  screens: {
    orvexTabBar: () => import('./stacks/OrvexTabStack'),
    workTabBar: () => import('./stacks/WorkTabBar'),
    version: () => import('./updates/VersionScreen'),
  },
  sheets: {
    moreBottomSheet: () => import('./tabs/MoreBottomSheet').then((module) => module.MoreBottomSheet),
    storeUpdate: () => import('./updates/StoreUpdateSheet').then((module) => module.StoreUpdateSheet),
    codePushUpdate: () =>
      import('./updates/CodePushUpdateSheet').then((module) => module.CodePushUpdateSheet),
  },
}

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    login: undefined
    bottomTab: any
    orvexTabBar: any
    workTabBar: any
    version: undefined
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    moreBottomSheet: any
    storeUpdate: any
    codePushUpdate: any
  }
}

declare module '@/foundation/events/appEvents' {
  interface AppEvents {
    bottomNavHeightChange: { height: number }
    moreBottomSheetClose: undefined
    moreBottomSheetPressItem: any
  }
}
