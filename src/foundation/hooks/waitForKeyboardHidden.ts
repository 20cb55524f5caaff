import { Keyboard } from 'react-native'

/** Lets the keyboard slide away before something opens or closes. The handle cancels the wait. */
export const waitForKeyboardHidden = (callback: () => void) =>
  setTimeout(callback, Keyboard.isVisible() ? 500 : 0)
