import type { Area } from '@/foundation/registries/areas'

export const searchArea: Area = {
  screens: {},
  sheets: {},
}

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    globalSearch: any
  }
}
