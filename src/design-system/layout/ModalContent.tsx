import { useRef } from 'react'
import { View, type ViewProps } from 'react-native'
import { useCover } from '@/foundation/hooks/useCover'
import { useDialogFocus } from '@/platform/dialog-focus'

/** What stands in a `Modal`. It comes and goes with it, and leaves the focus where the modal found it. */
export function ModalContent(props: ViewProps) {
  const view = useRef<View>(null)
  useDialogFocus(view)
  useCover()
  return <View ref={view} {...props} />
}
