import './fastStyleSheet'
import { StyleSheet, UnistylesRuntime, useUnistyles, withUnistyles } from 'react-native-unistyles'
import { AppTheme, type AppThemeType, breakpoints } from './tokens'

type Themes = { light: AppThemeType; dark: AppThemeType }
declare module 'react-native-unistyles' {
  export interface UnistylesThemes extends Themes {}
  export interface UnistylesBreakpoints extends Record<keyof typeof breakpoints, number> {}
}

// Both settings of the system get the same look.
StyleSheet.configure({
  themes: { light: AppTheme, dark: AppTheme },
  breakpoints,
  settings: { adaptiveThemes: true },
})

export { StyleSheet }

/** The current theme; the component is drawn again when personalization changes it. */
export const useTheme = () => useUnistyles().theme as AppThemeType

/** Third-party components take no theme-aware style in a browser until they are wrapped. */
export const withTheme = withUnistyles

let current: AppThemeType = AppTheme

/** The current values for code outside components. */
export const getThemeValues = () => current

/** Replaces both named themes; everything mounted follows at once. */
export function updateThemes(change: (theme: AppThemeType) => AppThemeType) {
  current = change(current)
  UnistylesRuntime.updateTheme('light', () => current)
  UnistylesRuntime.updateTheme('dark', () => current)
}
