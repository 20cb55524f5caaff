import { useEffect, useState } from 'react'
import { useGlobalAnimatedKeyboard } from '@/foundation/hooks/useGlobalAnimatedKeyboard'

/** The height that the keyboard has or moves to: 0 as soon as it begins to go. */
export function useKeyboardHeight() {
  const keyboard = useGlobalAnimatedKeyboard()
  const [height, setHeight] = useState(() => keyboard.height.get())
  useEffect(() => keyboard.subscribe((moved) => setHeight(moved.height)), [keyboard])
  return height
}
