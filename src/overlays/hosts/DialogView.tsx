import { useRef } from 'react'
import { View, type ViewProps } from 'react-native'
import { translate } from '@/design-system/text/translate'
import { useCover } from '@/foundation/hooks/useCover'
import { useDialogFocus } from '@/platform/dialog-focus'
import { useAboveScreens } from './screensBelow'

/**
 * The modal part of an overlay, which blocks the screen below until the overlay closes. The default label is
 * for action menus, which have no title.
 */
export function DialogView(props: ViewProps) {
  const view = useRef<View>(null)
  useDialogFocus(view)
  useCover()
  useAboveScreens()
  return <View ref={view} role="dialog" aria-modal aria-label={translate('general.more')} {...props} />
}
