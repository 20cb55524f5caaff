import { bare, defineRoutes, lined, searchFor, tabHome } from '@/foundation/navigation/defineRoutes'
import type { PageWithin, RouteName } from '@/foundation/navigation/routeParams'
import { defineArea } from '@/foundation/registries/areas'
import type { TabRouteName } from './tabs/tabBarConfig'
import type { StoreUpdateSheetProps } from './updates/StoreUpdateSheet'

export const shellArea = defineArea({
  screens: {
    login: 'inside',
    bottomTab: 'inside',
    orvexTabBar: () => import('./stacks/OrvexTabStack'),
    workTabBar: () => import('./stacks/WorkTabBar'),
    contactTabbar: () => import('./stacks/ContactTabBar'),
    SupportCenterTopTab: () => import('./stacks/SupportCenterTab'),
    version: () => import('./updates/VersionScreen'),
  },
  sheets: {
    moreBottomSheet: () => import('./tabs/MoreBottomSheet').then((module) => module.MoreBottomSheet),
    storeUpdate: () => import('./updates/StoreUpdateSheet').then((module) => module.StoreUpdateSheet),
    codePushUpdate: () =>
      import('./updates/CodePushUpdateSheet').then((module) => module.CodePushUpdateSheet),
  },
})

export const shellRoutes = defineRoutes({
  login: { header: { ...bare, animation: 'fade', cardOverlayEnabled: false } },
  bottomTab: { header: { ...bare, animation: 'fade', cardOverlayEnabled: false } },
  // The pages inside these two are routes of the feature areas.
  orvexTabBar: {
    tab: 'orvex',
    header: {
      ...tabHome,
      txTitle: 'orvex.moduleName',
      // Case matters: "groups" searches for groups, "GROUPS" for posts in groups.
      ...searchFor('GROUPS', { groupScreen: 'groups', personalEventScreen: 'event' }),
    },
  },
  workTabBar: {
    tab: 'work',
    header: {
      ...tabHome,
      txTitle: 'work.moduleName',
      ...searchFor('request_portal', { myTask: 'myTask', myRequest: 'myForm' }),
    },
  },
  version: { header: { ...lined, txTitle: 'profile.versionScreen.headerTitle' } },
})

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    login: undefined
    bottomTab: { screen: TabRouteName; params?: PageWithin<RouteName> } | undefined
    orvexTabBar: PageWithin<'feedScreen' | 'groupScreen' | 'personalEventScreen'> | undefined
    workTabBar: PageWithin<'requestPortal' | 'myTask' | 'myRequest'> | undefined
    version: undefined
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    moreBottomSheet: object
    storeUpdate: StoreUpdateSheetProps
    codePushUpdate: { onConfirm: () => void }
  }
}

declare module '@/foundation/events/appEvents' {
  interface AppEvents {
    bottomNavHeightChange: { height: number }
    moreBottomSheetClose: undefined
    moreBottomSheetPressItem: TabRouteName
  }
}
