import { Keyboard, Platform } from 'react-native'
import type { SystemKeyboard } from './types'

// Android only tells when it is over.
const [shown, hidden] =
  Platform.OS === 'ios'
    ? (['keyboardWillChangeFrame', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const)

export const keyboard: SystemKeyboard = {
  subscribe: (listener) => {
    const subscriptions = [
      Keyboard.addListener(shown, ({ endCoordinates, duration }) =>
        listener({ height: endCoordinates.height, duration }),
      ),
      Keyboard.addListener(hidden, ({ duration }) => listener({ height: 0, duration })),
    ]
    return () => {
      for (const subscription of subscriptions) subscription.remove()
    }
  },
  dismiss: () => Keyboard.dismiss(),
  isOpen: () => Keyboard.isVisible(),
}
