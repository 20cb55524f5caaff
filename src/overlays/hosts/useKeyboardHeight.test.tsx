import { renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import {
  type AnimatedKeyboard,
  AnimatedKeyboardContext,
  KeyboardState,
} from '@/foundation/hooks/useGlobalAnimatedKeyboard'
import { useKeyboardHeight } from './useKeyboardHeight'

test.each([
  ['open', KeyboardState.OPEN, 300],
  ['already hiding', KeyboardState.CLOSING, 0],
])('a component that mounts while the keyboard is %s', (_, state, expected) => {
  const reading = <T,>(value: T) => ({ value, get: () => value })
  const keyboard: AnimatedKeyboard = {
    height: reading(300),
    state: reading(state),
    subscribe: () => () => undefined,
  }
  const wrapper = ({ children }: PropsWithChildren) => (
    <AnimatedKeyboardContext.Provider value={keyboard}>{children}</AnimatedKeyboardContext.Provider>
  )
  expect(renderHook(useKeyboardHeight, { wrapper }).result.current).toBe(expected)
})
