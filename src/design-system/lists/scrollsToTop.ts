import { Platform } from 'react-native'

/**
 * Whether a tap on the status bar scrolls to the top. From iOS 27 on, a tap anywhere in the header does so too,
 * even a tap on a button.
 */
export const scrollsToTop = Platform.OS !== 'ios' || Number.parseInt(Platform.Version, 10) < 27
