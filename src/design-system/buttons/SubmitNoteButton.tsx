import { translate } from '@/design-system/text/translate'
import { useTheme } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { SendArrow } from './SendArrow'
import { Touchable, type TouchableProps } from './Touchable'
import { smallReach } from './thumbButton'

/** A send arrow whose colour shows whether it can be pressed. */
export function SubmitNoteButton({ disabled, ...rest }: Omit<TouchableProps, 'children'>) {
  const theme = useTheme()
  return (
    <Touchable
      hitSlop={smallReach}
      accessibilityLabel={translate('general.send')}
      {...rest}
      disabled={disabled}
    >
      <SendArrow color={disabled ? Colors.grey_09 : theme.primary} />
    </Touchable>
  )
}
