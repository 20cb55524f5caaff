/** A screen inside another navigator and where it is found by address. */
export type InnerRoute = {
  /** The path of app links. */
  path?: string
  /** The address in a browser, for screens that no link names. */
  address?: string
  initialRouteName?: string
  screens?: Record<string, InnerRoute>
}

export const tabRoutes: Record<string, InnerRoute> = {
  home: { screens: { homeMainScreen: { address: '' } } },
  document: {
    initialRouteName: 'wikiHome',
    screens: { wikiHome: { path: 'wiki/type' }, categoryDetail: { path: 'wiki/category-detail' } },
  },
  orvex: {
    screens: {
      orvexTabBar: {
        screens: {
          feedScreen: { address: 'orvex' },
          groupScreen: { address: 'orvex/groups' },
          personalEventScreen: { address: 'orvex/events' },
        },
      },
    },
  },
  work: {
    screens: {
      workTabBar: {
        screens: {
          myTask: { path: 'my-tasks' },
          myRequest: { path: 'my-requests' },
          requestPortal: { path: 'request-portals' },
        },
      },
    },
  },
  supportCenter: {
    path: 'support-center',
    initialRouteName: 'SupportCenterTopTab',
    screens: {
      SupportCenterTopTab: {
        screens: {
          support: { path: 'support-center' },
          requests: { path: 'support-center/my-requests' },
        },
      },
    },
  },
  supportContact: {
    screens: {
      contactTabbar: {
        screens: {
          contacts: { path: 'support-contact' },
          department: { path: 'support-contact/department' },
          colleague: { path: 'support-contact/colleague' },
        },
      },
    },
  },
  workingTools: {
    initialRouteName: 'myAsset',
    screens: { myAsset: { path: 'working-tools/my-asset' } },
  },
  expense: { screens: { expenseHome: { address: 'expense' } } },
}
