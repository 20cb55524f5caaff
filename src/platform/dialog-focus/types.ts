import type { RefObject } from 'react'
import type { View } from 'react-native'

/**
 * For whoever uses the app by a keyboard: the dialog that has opened takes the focus, keeps it from what lies behind it,
 * and gives it back when it goes. Screen readers call it by its title, unless it is named by itself.
 */
export type UseDialogFocus = (dialog: RefObject<View | null>, isNamed?: boolean) => void
