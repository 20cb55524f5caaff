import { Dimensions, Platform } from 'react-native'

/** More than the navigation bar and a camera's cut-out take, and less than another app beside this one. */
const BARS_AT_MOST = 150

/** Android leaves its bars out while no window stands yet, as at a start by a message. The app draws under them. */
function fullHeight(height: number) {
  if (Platform.OS !== 'android') return height
  const screen = Dimensions.get('screen').height
  return screen - height <= BARS_AT_MOST ? screen : height
}

// Read once: sizes are laid out for the window the app started in.
const { width, height } = Dimensions.get('window')

export const deviceWidth = width
export const deviceHeight = fullHeight(height)
