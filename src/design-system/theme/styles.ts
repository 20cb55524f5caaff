import './fastStyleSheet'
import { StyleSheet, UnistylesRuntime, useUnistyles, withUnistyles } from 'react-native-unistyles'
import { AppTheme, type AppThemeType, breakpoints } from './tokens'

type Themes = { light: AppThemeType; dark: AppThemeType }
declare module 'react-native-unistyles' {
  export interface UnistylesThemes extends Themes {}
  export interface UnistylesBreakpoints extends Record<keyof typeof breakpoints, number> {}
}

// The app looks the same in light and dark mode.
StyleSheet.configure({
  themes: { light: AppTheme, dark: AppTheme },
  breakpoints,
  settings: { adaptiveThemes: true },
})

export { StyleSheet }

/** Returns the current theme. The component re-renders when the company's personalization changes it. */
export const useTheme = () => useUnistyles().theme as AppThemeType

/** In a browser, third-party components accept theme-aware styles only when wrapped with this function. */
export const withTheme = withUnistyles

let current: AppThemeType = AppTheme

/** The current theme, for code outside components. */
export const getThemeValues = () => current

/** Changes the light and the dark theme. Mounted components update at once. */
export function updateThemes(change: (theme: AppThemeType) => AppThemeType) {
  current = change(current)
  UnistylesRuntime.updateTheme('light', () => current)
  UnistylesRuntime.updateTheme('dark', () => current)
}
