import { type ComponentType, memo, type ReactNode, useRef } from 'react'
import isEqual from 'react-fast-compare'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { inBrowser, StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { CouldNotLoad } from './CouldNotLoad'
import { NoInternet } from './errorViews'
import { FadeLayer } from './FadeLayer'
import { useIsOffline } from './useIsOffline'

export type ScreenRootViewProps = {
  children?: ReactNode
  /** Applies to the content, not to the offline view. */
  style?: StyleProp<ViewStyle>
  transparentBackground?: boolean
  /** Keeps the content inside the safe area of the device. */
  safeArea?: boolean
  /** False: the offline view is never shown. */
  showInternetOffScreen?: boolean
  /** Called by the retry buttons of the offline and error views. */
  onRefresh?: () => void
  /** The screen's data could not be loaded: shows `CouldNotLoad` with a "Try again" button. */
  isFailed?: boolean
  /** The record does not exist, or the user may not see it: shows `ErrorView`. */
  isError?: boolean
  /** Shown in place of the children while `isError` is true. */
  ErrorView?: ComponentType<{ onRefresh?: () => void }>
  testID?: string
}

/** Frame for the content of every screen. Shows the offline view, else an error view, else the children. */
export const ScreenRootView = memo(function ScreenRootView({
  children,
  style,
  transparentBackground = false,
  safeArea = false,
  showInternetOffScreen = true,
  onRefresh,
  isFailed,
  isError,
  ErrorView,
  testID,
}: ScreenRootViewProps) {
  const isCovered = useIsOffline() && showInternetOffScreen
  const wasShown = useRef(false)
  if (!isCovered) wasShown.current = true

  const Frame = safeArea ? SafeAreaView : View
  return (
    <Frame testID={testID} style={[styles.frame, !transparentBackground && styles.white]}>
      {/* The children stay mounted while offline, so that input and scroll position survive a short loss
          of connection. */}
      {wasShown.current ? (
        // If collapsable, it would have a native view only while offline, and moving the children into that view
        // would close the keyboard.
        <View
          collapsable={false}
          aria-hidden={isCovered}
          style={[styles.frame, style, isCovered && styles.covered]}
        >
          {isFailed ? (
            <CouldNotLoad onRetry={onRefresh} />
          ) : isError && ErrorView ? (
            <ErrorView onRefresh={onRefresh} />
          ) : (
            children
          )}
        </View>
      ) : null}
      <FadeLayer isShown={isCovered}>
        <NoInternet onRefresh={onRefresh} />
      </FadeLayer>
    </Frame>
  )
}, isEqual)

const styles = StyleSheet.create({
  frame: { flex: 1 },
  white: { backgroundColor: Colors.white_01 },
  // Phones only lay the offline view over them. With `display: 'none'`, iPhones would remove their native views, and
  // lists would measure their rows as 0.
  covered: { pointerEvents: 'none', ...inBrowser({ display: 'none' }) },
})
