import type { ComponentType } from 'react'
import type { RouteName } from '@/foundation/navigation/routeParams'
import type { SheetName } from './sheetProps'

/**
 * The module's default export is the screen. A screen that the app can start with may also export `preload`,
 * which requests its first content while the app is being set up, before the stored state is restored.
 */
export type ScreenLoader = () => Promise<{ default: ComponentType<any>; preload?: () => unknown }>
/** 'inside' is for a screen that is part of its navigator's code and needs no loader. */
export type ScreenSource = ScreenLoader | 'inside'
export type SheetLoader = () => Promise<ComponentType<any>>

/**
 * The screens and sheets of a feature area. Their code is loaded when they first open. The app compiles only
 * if every name in `RouteParams` and `SheetProps` has an entry.
 */
export const defineArea = <Screen extends RouteName, Sheet extends SheetName>(area: {
  screens: Record<Screen, ScreenSource>
  sheets: Record<Sheet, SheetLoader>
}) => area
