import type { RefObject } from 'react'
import type { View } from 'react-native'
import { useCover } from '@/foundation/hooks/useCover'
import { useDialogFocus } from '@/platform/dialog-focus'

type Props = { dialog: RefObject<View | null>; isNamed?: boolean }

/** For a dialog that is still drawn while it leaves: mounted only while it is open. */
export function DialogFocus({ dialog, isNamed }: Props) {
  useDialogFocus(dialog, isNamed)
  useCover()
  return null
}
