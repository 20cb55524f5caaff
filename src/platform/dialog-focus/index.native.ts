import type { UseDialogFocus } from './types'

/** Not needed on phones: they are used by touch, and screen readers recognize a dialog by its role. */
export const useDialogFocus: UseDialogFocus = () => {}
