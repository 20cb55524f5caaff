import type { RefObject } from 'react'
import type { View } from 'react-native'
import { useCover } from '@/foundation/hooks/useCover'
import { useDialogFocus } from '@/platform/dialog-focus'

type Props = { dialog: RefObject<View | null>; isNamed?: boolean }

/**
 * Keeps the focus inside a dialog. Mount it only while the dialog is open, if the dialog itself stays mounted
 * during its closing animation.
 */
export function DialogFocus({ dialog, isNamed }: Props) {
  useDialogFocus(dialog, isNamed)
  useCover()
  return null
}
