import type { RestartUnless } from './types'

/** Not needed on phones, where the app does not share its storage. */
export const restartUnless: RestartUnless = () => {}
