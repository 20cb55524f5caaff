import type { UseDialogFocus } from './types'

/** Not needed on phones, which are used by touch. */
export const useDialogFocus: UseDialogFocus = () => {}
