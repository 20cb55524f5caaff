import { useEffect, useState } from 'react'
import { useGlobalAnimatedKeyboard } from '@/foundation/hooks/useGlobalAnimatedKeyboard'

/** The keyboard's current or target height. 0 as soon as the keyboard starts to hide. */
export function useKeyboardHeight() {
  const keyboard = useGlobalAnimatedKeyboard()
  const [height, setHeight] = useState(() => keyboard.height.get())
  useEffect(() => keyboard.subscribe((moved) => setHeight(moved.height)), [keyboard])
  return height
}
