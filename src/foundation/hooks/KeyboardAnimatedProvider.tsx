import { type PropsWithChildren, useEffect } from 'react'
import { keyboard } from '@/platform/keyboard'
import { type AnimatedKeyboard, AnimatedKeyboardContext, KeyboardState } from './useGlobalAnimatedKeyboard'

let current = 0

const reading = <T,>(get: () => T) => ({
  get value() {
    return get()
  },
  get,
})

// Browsers report only the keyboard's final height, not its animation.
const animatedKeyboard: AnimatedKeyboard = {
  height: reading(() => current),
  state: reading(() => (current > 0 ? KeyboardState.OPEN : KeyboardState.CLOSED)),
  subscribe: keyboard.subscribe,
}

export function KeyboardAnimatedProvider({ children }: PropsWithChildren) {
  useEffect(
    () =>
      keyboard.subscribe(({ height }) => {
        current = height
      }),
    [],
  )
  return (
    <AnimatedKeyboardContext.Provider value={animatedKeyboard}>{children}</AnimatedKeyboardContext.Provider>
  )
}
