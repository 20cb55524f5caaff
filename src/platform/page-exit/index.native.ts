import type { GuardPageExit } from './types'

/** An app has no page to lose. */
export const guardPageExit: GuardPageExit = () => () => {}
