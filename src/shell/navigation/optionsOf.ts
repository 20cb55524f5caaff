import { screenOptions } from '@/design-system/headers/screenOptions'
import type { ScreenRoute } from '@/foundation/navigation/defineRoutes'

/** The `options` of a route in a stack navigator. */
export const optionsOf = ({ header }: ScreenRoute) =>
  typeof header === 'function'
    ? ({ route }: { route: { params?: object } }) => screenOptions(header(route.params ?? {}))
    : screenOptions(header)
