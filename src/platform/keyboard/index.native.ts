import { Keyboard } from 'react-native'
import { KeyboardEvents } from 'react-native-keyboard-controller'
import type { SystemKeyboard } from './types'

export const keyboard: SystemKeyboard = {
  // React Native's own events come only after the animation on Android, and their height lacks the navigation
  // bar, which the keyboard also covers.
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
