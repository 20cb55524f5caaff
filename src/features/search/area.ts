import { bare, defineRoutes } from '@/foundation/navigation/defineRoutes'
import type { Area } from '@/foundation/registries/areas'

export const searchArea: Area = {
  screens: {},
  sheets: {},
}

export const searchRoutes = defineRoutes({
  globalSearch: { header: bare, path: 'search' },
})

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    globalSearch: any
  }
}
