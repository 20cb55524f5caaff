import { Touchable } from '@/design-system/buttons/Touchable'
import { CloseIcon } from '@/design-system/icons/CloseIcon'
import { translate } from '@/design-system/text/translate'
import { Colors } from '@/design-system/theme/tokens'
import { hideBottomSheet } from '@/overlays/hosts/calls'

/** Closes the sheet of questions. The `onClose` option of the sheet then sends the answers given so far. */
export const CloseCross = () => (
  <Touchable hitSlop={8} accessibilityLabel={translate('general.close')} onPress={hideBottomSheet}>
    <CloseIcon width={20} height={20} color={Colors.grey_05} />
  </Touchable>
)
