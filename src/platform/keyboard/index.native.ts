import { Keyboard } from 'react-native'
import { KeyboardEvents } from 'react-native-keyboard-controller'
import type { SystemKeyboard } from './types'

export const keyboard: SystemKeyboard = {
  // React Native's own events come only after the animation on Android, and their height lacks the navigation
  // bar, which the keyboard also covers.
  subscribe: (listener) => {
    let known: number | undefined
    const events = ['keyboardWillShow', 'keyboardWillHide', 'keyboardDidShow', 'keyboardDidHide'] as const
    const subscriptions = events.map((name) =>
      KeyboardEvents.addListener(name, ({ height, duration }) => {
        // When a system dialog closes the keyboard, Android 16 reports only `keyboardDidHide`.
        if (name.startsWith('keyboardDid') && height === known) return
        known = height
        listener({ height, duration })
      }),
    )
    return () => {
      for (const subscription of subscriptions) subscription.remove()
    }
  },
  dismiss: () => Keyboard.dismiss(),
  isOpen: () => Keyboard.isVisible(),
}
