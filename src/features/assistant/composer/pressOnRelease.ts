import { afterPaint } from '@/platform/interactions'
import { keyboard } from '@/platform/keyboard'
import type { PressOnRelease } from './pressOnReleaseTypes'

/**
 * A browser first turns a tap into mouse and focus events, and calls it a press after all of them: too late for a
 * question that shall stand there at once. As on phones, the finger that leaves the button has pressed it.
 */
export const pressOnRelease: PressOnRelease = (press) => ({
  onPress: press,
  onPressOut(event) {
    const { type, pageX, pageY } = event.nativeEvent as typeof event.nativeEvent & { type: string }
    if (type !== 'touchend') return
    const under = document.elementFromPoint(pageX - window.scrollX, pageY - window.scrollY)
    if (!(event.currentTarget as unknown as Element).contains(under)) return
    event.preventDefault() // no second press, and no focus for the button, which would have closed the keyboard
    press()
    afterPaint(keyboard.dismiss)
  },
})
