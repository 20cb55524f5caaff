import { type CSSProperties, useSyncExternalStore } from 'react'
import { Platform, processColor } from 'react-native'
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
export function updateTheme(shades: { [shade in keyof AppThemeType]?: string }) {
  // Phones know fewer notations than browsers, and an animation towards a colour that they cannot read ends the app.
  const readable = Object.entries(shades).filter(([, color]) => processColor(color) != null)
  current = { ...AppTheme, ...Object.fromEntries(readable) }
  for (const update of readers) update()
}
