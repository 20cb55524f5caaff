import { screenOptions } from '@/design-system/headers/screenOptions'
import type { ScreenRoute } from '@/foundation/navigation/defineRoutes'

/** What a stack takes for a route. */
export const optionsOf = ({ header }: ScreenRoute) =>
  typeof header === 'function'
    ? ({ route }: { route: { params?: object } }) => screenOptions(header(route.params ?? {}))
    : screenOptions(header)
