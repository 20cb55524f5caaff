import './fastStyleSheet'
import { StyleSheet, UnistylesRuntime, useUnistyles, withUnistyles } from 'react-native-unistyles'
import { AppTheme, type AppThemeType, breakpoints } from './tokens'

type Themes = { light: AppThemeType }
declare module 'react-native-unistyles' {
  export interface UnistylesThemes extends Themes {}
  export interface UnistylesBreakpoints extends Record<keyof typeof breakpoints, number> {}
}

// One theme, because the app looks the same in light and dark mode. With adaptive themes, Unistyles would
// restyle all views at each change of the mode, and on phones it crashes if it still knows an unmounted one.
StyleSheet.configure({ themes: { light: AppTheme }, breakpoints })

export { StyleSheet }

/** Returns the current theme. The component re-renders when the company's personalization changes it. */
export const useTheme = () => useUnistyles().theme as AppThemeType

/** In a browser, third-party components accept theme-aware styles only when wrapped with this function. */
export const withTheme = withUnistyles

let current: AppThemeType = AppTheme

/** The current theme, for code outside components. */
export const getThemeValues = () => current

/** Changes the theme. Mounted components update at once. */
export function updateTheme(change: (theme: AppThemeType) => AppThemeType) {
  current = change(current)
  UnistylesRuntime.updateTheme('light', () => current)
}
