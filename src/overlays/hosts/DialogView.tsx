import { useRef } from 'react'
import { View, type ViewProps } from 'react-native'
import { useDialogFocus } from '@/platform/dialog-focus'

/** The part of an overlay that takes all presses until it closes. */
export function DialogView(props: ViewProps) {
  const view = useRef<View>(null)
  useDialogFocus(view)
  return <View ref={view} role="dialog" aria-modal {...props} />
}
