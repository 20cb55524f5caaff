import { useRef } from 'react'
import { View, type ViewProps } from 'react-native'
import { useCover } from '@/foundation/hooks/useCover'
import { useDialogFocus } from '@/platform/dialog-focus'

/**
 * Content of a `Modal`, mounted only while the modal is open. Manages the keyboard focus, and ignores the
 * second tap of a double tap that closes the modal.
 */
export function ModalContent(props: ViewProps) {
  const view = useRef<View>(null)
  useDialogFocus(view)
  useCover()
  return <View ref={view} {...props} />
}
