import type { StartAnewUnless } from './types'

/** An app has its storage to itself. */
export const startAnewUnless: StartAnewUnless = () => {}
