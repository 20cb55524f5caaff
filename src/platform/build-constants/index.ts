import type { BuildConstants } from './types'

/** Set by a script that the local back end serves and the page runs before the bundle. */
export const buildConstants: BuildConstants =
  (globalThis as { __APP_CONFIG__?: BuildConstants }).__APP_CONFIG__ ?? {}
