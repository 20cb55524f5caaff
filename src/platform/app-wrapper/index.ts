import type { WrapApp } from './types'

/** A browser always loads the newest scripts. */
export const AppWrapper: WrapApp = (component) => component
