import type { TextProps } from 'react-native'

const LONG_PRESS = 500

type Press = NonNullable<TextProps['onPress']>
type PointerProps = Partial<
  Record<'onPointerDown' | 'onPointerUp' | 'onPointerLeave' | 'onPointerCancel', Press>
>

// One pointer presses at a time, so one timer serves every text.
let timer: ReturnType<typeof setTimeout> | undefined
let answered = false
const stop = () => clearTimeout(timer)

/**
 * Browsers have no long press event for texts, so a timer detects the long press. The click that follows it
 * is ignored.
 */
export function longPress(
  onLongPress: TextProps['onLongPress'],
  onPress: TextProps['onPress'],
): TextProps & PointerProps {
  if (!onLongPress) return onPress ? { onPress } : {}
  const press: Press = (event) => {
    if (!answered) onPress?.(event)
  }
  return {
    onPress: press,
    onPointerDown: (event) => {
      stop()
      answered = false
      timer = setTimeout(() => {
        answered = true
        onLongPress(event)
      }, LONG_PRESS)
    },
    onPointerUp: stop,
    onPointerLeave: stop,
    onPointerCancel: stop,
  }
}
