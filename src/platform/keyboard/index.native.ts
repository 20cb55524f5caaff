import { Keyboard } from 'react-native'
import { KeyboardEvents } from 'react-native-keyboard-controller'
import type { SystemKeyboard } from './types'

export const keyboard: SystemKeyboard = {
  // React Native's own events tell Android's height without the navigation bar, which the keyboard covers as well, and
  // only when it is over.
  subscribe: (listener) => {
    const subscriptions = (['keyboardWillShow', 'keyboardWillHide'] as const).map((name) =>
      KeyboardEvents.addListener(name, ({ height, duration }) => listener({ height, duration })),
    )
    return () => {
      for (const subscription of subscriptions) subscription.remove()
    }
  },
  dismiss: () => Keyboard.dismiss(),
  isOpen: () => Keyboard.isVisible(),
}
