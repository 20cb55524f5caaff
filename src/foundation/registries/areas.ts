import type { ComponentType } from 'react'
import type { RouteName } from '@/foundation/navigation/routeParams'
import type { SheetName } from './sheetProps'

/**
 * The module exports the screen as its default. A screen that people start with may also export `preload`, which
 * asks for its first content while the app is being set up; it runs before the stored state is back.
 */
export type ScreenLoader = () => Promise<{ default: ComponentType<any>; preload?: () => unknown }>
/** A screen that comes with the code of the navigator around it needs no loader. */
export type ScreenSource = ScreenLoader | 'inside'
export type SheetLoader = () => Promise<ComponentType<any>>

/**
 * What an area of the app brings along: where the code of its screens and sheets lies, loaded when first
 * opened. Each name in `RouteParams` and `SheetProps` needs a line: the app does not compile without.
 */
export const defineArea = <Screen extends RouteName, Sheet extends SheetName>(area: {
  screens: Record<Screen, ScreenSource>
  sheets: Record<Sheet, SheetLoader>
}) => area
