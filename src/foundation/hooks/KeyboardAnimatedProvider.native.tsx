import { type PropsWithChildren, useMemo } from 'react'
import { KeyboardProvider, useKeyboardHandler } from 'react-native-keyboard-controller'
import { useSharedValue } from 'react-native-reanimated'
import { keyboard } from '@/platform/keyboard'
import { AnimatedKeyboardContext, KeyboardState } from './useGlobalAnimatedKeyboard'

const { OPENING, OPEN, CLOSING, CLOSED } = KeyboardState

function SharedKeyboard({ children }: PropsWithChildren) {
  const height = useSharedValue(0)
  const state = useSharedValue<KeyboardState>(CLOSED)
  useKeyboardHandler(
    {
      onStart: (event) => {
        'worklet'
        state.value = event.height > 0 ? OPENING : CLOSING
      },
      onMove: (event) => {
        'worklet'
        height.value = event.height
      },
      onInteractive: (event) => {
        'worklet'
        height.value = event.height
      },
      onEnd: (event) => {
        'worklet'
        height.value = event.height
        state.value = event.height > 0 ? OPEN : CLOSED
      },
    },
    [],
  )
  const value = useMemo(() => ({ height, state, subscribe: keyboard.subscribe }), [height, state])
  return <AnimatedKeyboardContext.Provider value={value}>{children}</AnimatedKeyboardContext.Provider>
}

/** The only component that tracks the keyboard. Components below it read the height from the context. */
export const KeyboardAnimatedProvider = ({ children }: PropsWithChildren) => (
  <KeyboardProvider statusBarTranslucent navigationBarTranslucent>
    <SharedKeyboard>{children}</SharedKeyboard>
  </KeyboardProvider>
)
