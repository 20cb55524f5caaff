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

// A browser tells only where the keyboard came to rest.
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
