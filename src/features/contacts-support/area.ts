import type { Area } from '@/foundation/registries/areas'

export const contactsSupportArea: Area = {
  screens: {},
  sheets: {},
}

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    SupportCenterTopTab: any
    contactTabbar: any
    supportContactDetail: any
  }
}
