import type { Ref } from 'react'
import { Platform, TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native'
import { PressArea } from '@/design-system/icons/drawing/Canvas'
import { suppressClickAfterHold } from './suppressClickAfterHold'

/** Milliseconds before the pressed state shows, so that a row does not flash when a scroll starts on it. */
export const PRESS_IN_DELAY = 100

/** In a browser, the space key presses only buttons. Radio buttons and checkboxes should react to it too. */
const checkBySpace = ({ onPress, disabled }: TouchableProps) => ({
  onKeyDownCapture: (event: KeyboardEvent) => {
    if (event.key !== ' ') return
    event.preventDefault()
    if (!disabled && !event.repeat) onPress?.(event as never)
  },
})

export type TouchableProps = TouchableOpacityProps & { ref?: Ref<View> }

/**
 * Base component of all buttons; dims while pressed. A button that contains other buttons needs
 * `accessibilityRole` "none", because keyboards and screen readers cannot reach a button inside a button.
 */
export function Touchable(props: TouchableProps) {
  const { hitSlop, disabled, children, onLongPress, ...rest } = props
  const hold: TouchableProps['onLongPress'] = (event) => {
    suppressClickAfterHold()
    onLongPress?.(event)
  }
  return (
    <TouchableOpacity
      // VoiceOver cannot reach the buttons inside an accessible row.
      accessible={Platform.OS !== 'ios' || props.accessibilityRole !== 'none'}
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
