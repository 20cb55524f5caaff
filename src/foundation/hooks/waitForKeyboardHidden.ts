import { Keyboard } from 'react-native'

/** Calls back after an open keyboard has had time to close. Returns the timer, for `clearTimeout`. */
export const waitForKeyboardHidden = (callback: () => void) =>
  setTimeout(callback, Keyboard.isVisible() ? 500 : 0)
