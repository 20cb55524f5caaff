import type { ComponentType } from 'react'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import type { SheetProps } from './sheetProps'

/**
 * The module exports the screen as its default. A screen that people start with may also export `preload`, which
 * asks for its first content while the app is being set up; it runs before the stored state is back.
 */
export type ScreenLoader = () => Promise<{ default: ComponentType<any>; preload?: () => unknown }>
export type SheetLoader = () => Promise<ComponentType<any>>

/**
 * What an area of the app brings along: where the code of its screens and sheets lies, loaded when first
 * opened. A name without a line shows the shared placeholder.
 */
export type Area = {
  screens: { [Name in keyof RouteParams]?: ScreenLoader }
  sheets: { [Name in keyof SheetProps]?: SheetLoader }
}
