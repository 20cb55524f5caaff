import { useRef } from 'react'
import { View, type ViewProps } from 'react-native'
import { translate } from '@/design-system/text/translate'
import { useCover } from '@/foundation/hooks/useCover'
import { useDialogFocus } from '@/platform/dialog-focus'

/** The part of an overlay that takes all presses until it closes. One without a title is a menu of further actions. */
export function DialogView(props: ViewProps) {
  const view = useRef<View>(null)
  useDialogFocus(view)
  useCover()
  return <View ref={view} role="dialog" aria-modal aria-label={translate('general.more')} {...props} />
}
