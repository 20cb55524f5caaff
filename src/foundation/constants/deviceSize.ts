import { Dimensions, Platform } from 'react-native'

/** The system bars never take more height than this, in points. Split screen takes more. */
const BARS_AT_MOST = 150

/**
 * Android reports the height without the system bars while the app has no window yet, for example when a push
 * message starts it. The app draws under the bars, so this uses the height of the screen.
 */
function fullHeight(height: number) {
  if (Platform.OS !== 'android') return height
  const screen = Dimensions.get('screen').height
  return screen - height <= BARS_AT_MOST ? screen : height
}

// Read once, because layouts are computed for the window size at app start.
const { width, height } = Dimensions.get('window')

export const deviceWidth = width
export const deviceHeight = fullHeight(height)
