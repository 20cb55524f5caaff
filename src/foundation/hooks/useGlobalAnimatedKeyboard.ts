import { createContext, useContext } from 'react'
import type { SystemKeyboard } from '@/platform/keyboard/types'

export const KeyboardState = { UNKNOWN: 0, OPENING: 1, OPEN: 2, CLOSING: 3, CLOSED: 4 } as const
export type KeyboardState = (typeof KeyboardState)[keyof typeof KeyboardState]

/** On phones this is a Reanimated shared value, so animated styles update with it. */
export interface KeyboardReading<T> {
  readonly value: T
  get(): T
}

export interface AnimatedKeyboard {
  height: KeyboardReading<number>
  state: KeyboardReading<KeyboardState>
  /** For code without shared values: calls the listener on each change with the keyboard's target height. */
  subscribe: SystemKeyboard['subscribe']
}

export const AnimatedKeyboardContext = createContext<AnimatedKeyboard | null>(null)

export function useGlobalAnimatedKeyboard(): AnimatedKeyboard {
  const keyboard = useContext(AnimatedKeyboardContext)
  if (!keyboard) throw new Error('Please wrap `KeyboardAnimatedProvider` in your root view!!!')
  return keyboard
}
