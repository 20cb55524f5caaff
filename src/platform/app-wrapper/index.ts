import type { WrapApp } from './types'

/** Browsers always load the newest scripts, so there is nothing to update. */
export const AppWrapper: WrapApp = (component) => component
