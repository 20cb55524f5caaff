import type { Ref } from 'react'
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native'
import { PressArea } from '@/design-system/icons/drawing/Canvas'
import { endHold } from './endHold'

/** How long a finger rests before the pressed state shows, so that a scroll does not flash what it starts on. */
export const PRESS_IN_DELAY = 100

/** In a browser the space key presses only what is a button, yet checks what can be checked everywhere else. */
const checkBySpace = ({ onPress, disabled }: TouchableProps) => ({
  onKeyDownCapture: (event: KeyboardEvent) => {
    if (event.key !== ' ') return
    event.preventDefault()
    if (!disabled && !event.repeat) onPress?.(event as never)
  },
})

export type TouchableProps = TouchableOpacityProps & { ref?: Ref<View> }

/**
 * What every button is made of: it dims while pressed. One that holds further buttons takes `accessibilityRole`
 * "none", since a button inside a button is lost to keyboards and screen readers.
 */
export function Touchable(props: TouchableProps) {
  const { hitSlop, disabled, children, onLongPress, ...rest } = props
  const hold: TouchableProps['onLongPress'] = (event) => {
    endHold()
    onLongPress?.(event)
  }
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      delayPressIn={PRESS_IN_DELAY}
      {...(props['aria-checked'] === undefined ? undefined : checkBySpace(props))}
      {...rest}
      onLongPress={onLongPress && hold}
      disabled={disabled}
      hitSlop={hitSlop}
    >
      {hitSlop && !disabled ? <PressArea hitSlop={hitSlop} /> : null}
      {children}
    </TouchableOpacity>
  )
}
