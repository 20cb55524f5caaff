import type { UseDialogFocus } from './types'

/** Phones are used by hand, and their screen readers know a dialog by its role. */
export const useDialogFocus: UseDialogFocus = () => {}
