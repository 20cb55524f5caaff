import type { BuildConstants } from './types'

/** Served by the local back end and run before the bundle. */
export const buildConstants: BuildConstants =
  (globalThis as { __APP_CONFIG__?: BuildConstants }).__APP_CONFIG__ ?? {}
