import { Touchable, type TouchableProps } from '@/design-system/buttons/Touchable'

type Props = TouchableProps & { kind: 'checkbox' | 'radio' | 'switch'; isOn: boolean; onPress?: () => void }

/** What a checkable control is pressed by. */
export function ChoiceTarget({ kind, isOn, onPress, disabled, ...rest }: Props) {
  // In a browser the space key presses only what is a button, yet checks these controls everywhere else.
  const keys = {
    onKeyDownCapture: (event: { key: string; repeat: boolean; preventDefault: () => void }) => {
      if (event.key !== ' ') return
      event.preventDefault()
      if (!disabled && !event.repeat) onPress?.()
    },
  }
  return (
    <Touchable
      {...keys}
      {...rest}
      accessibilityRole={kind}
      aria-checked={isOn}
      disabled={disabled}
      onPress={onPress}
    />
  )
}
