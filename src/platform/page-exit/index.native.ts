import type { GuardPageExit } from './types'

/** Not needed on phones, where there is no page to close. */
export const guardPageExit: GuardPageExit = () => () => {}
