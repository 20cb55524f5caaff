import { type CSSProperties, useSyncExternalStore } from 'react'
import { Platform } from 'react-native'
import { AppTheme, type AppThemeType } from './tokens'

export { StyleSheet } from 'react-native'

/** For styles that only browsers know. Spread it into the others. */
export const inBrowser = (style: CSSProperties): object => (Platform.OS === 'web' ? style : {})

let current: AppThemeType = AppTheme
const readers = new Set<() => void>()

function subscribe(reader: () => void) {
  readers.add(reader)
  return () => void readers.delete(reader)
}

/** The current theme, for code outside components. */
export const getThemeValues = () => current

/** Returns the current theme. The component re-renders when the company's personalization changes it. */
export const useTheme = () => useSyncExternalStore(subscribe, getThemeValues)

/** Replaces shades of the built-in theme. Mounted components update at once. */
export function updateTheme(shades: Partial<AppThemeType>) {
  current = { ...AppTheme, ...shades }
  for (const update of readers) update()
}
