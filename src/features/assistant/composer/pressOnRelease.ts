import { afterPaint } from '@/platform/interactions'
import { keyboard } from '@/platform/keyboard'
import type { PressOnRelease } from './pressOnReleaseTypes'

/**
 * A browser reports a press only after the mouse and focus events that follow a tap, which delays showing the
 * new question. This handles the release of the finger as the press, as phones do.
 */
export const pressOnRelease: PressOnRelease = (press) => ({
  onPress: press,
  onPressOut(event) {
    const { type, pageX, pageY } = event.nativeEvent as typeof event.nativeEvent & { type: string }
    if (type !== 'touchend') return
    const under = document.elementFromPoint(pageX - window.scrollX, pageY - window.scrollY)
    if (!(event.currentTarget as unknown as Element).contains(under)) return
    event.preventDefault() // prevents a second press, and a focus change that closes the keyboard too early
    press()
    afterPaint(keyboard.dismiss)
  },
})
