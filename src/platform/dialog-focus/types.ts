import type { RefObject } from 'react'
import type { View } from 'react-native'

/**
 * Manages the focus for keyboard users: moves it into an opened dialog, keeps it there, and restores it when
 * the dialog closes. Also labels the dialog with its title for screen readers, unless `isNamed` is true.
 */
export type UseDialogFocus = (dialog: RefObject<View | null>, isNamed?: boolean) => void
