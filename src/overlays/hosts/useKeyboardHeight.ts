import { useEffect, useState } from 'react'
import { KeyboardState, useGlobalAnimatedKeyboard } from '@/foundation/hooks/useGlobalAnimatedKeyboard'

/** The keyboard's current or target height. 0 as soon as the keyboard starts to hide. */
export function useKeyboardHeight() {
  const keyboard = useGlobalAnimatedKeyboard()
  // A sheet often mounts while the keyboard is hiding, which is too late for the event that reports it.
  const [height, setHeight] = useState(() =>
    keyboard.state.get() === KeyboardState.CLOSING ? 0 : keyboard.height.get(),
  )
  useEffect(() => keyboard.subscribe((moved) => setHeight(moved.height)), [keyboard])
  return height
}
