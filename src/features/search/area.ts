import { bare, defineRoutes } from '@/foundation/navigation/defineRoutes'
import { defineArea } from '@/foundation/registries/areas'
import type { SearchParams } from './model/SearchVisit'

export const searchArea = defineArea({
  screens: { globalSearch: () => import('./screens/GlobalSearch') },
  sheets: {},
})

export const searchRoutes = defineRoutes({
  globalSearch: { header: bare, path: 'search' },
})

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    globalSearch: SearchParams | undefined
  }
}
