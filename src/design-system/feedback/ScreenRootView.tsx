import { type ComponentType, memo, type ReactNode, useRef } from 'react'
import isEqual from 'react-fast-compare'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { CouldNotLoad } from './CouldNotLoad'
import { NoInternet } from './errorViews'
import { FadeLayer } from './FadeLayer'
import { useIsOffline } from './useIsOffline'

export type ScreenRootViewProps = {
  children?: ReactNode
  /** Over the frame's own style. */
  style?: StyleProp<ViewStyle>
  transparentBackground?: boolean
  /** Keeps the content inside the safe area of the device. */
  safeArea?: boolean
  /** False: being offline changes nothing. */
  showInternetOffScreen?: boolean
  /** For the buttons that ask again, while offline and in the error view. */
  onRefresh?: () => void
  /** What the screen is about could not be had: the shared view says so and offers to ask again. */
  isFailed?: boolean
  /** There is no such thing, or the person may not see it. */
  isError?: boolean
  /** Takes the place of the children while `isError` holds. */
  ErrorView?: ComponentType<{ onRefresh?: () => void }>
  testID?: string
}

/** The frame of every screen's content: no internet comes before the screen's error, and that before its content. */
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

  return (
    <View
      testID={testID}
      style={[styles.frame, !transparentBackground && styles.white, safeArea && styles.safeArea, style]}
    >
      {/* What a person has typed or scrolled to outlives a short loss of connection. */}
      {wasShown.current ? (
        <View style={isCovered ? styles.hidden : styles.shown}>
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
    </View>
  )
}, isEqual)

const styles = StyleSheet.create((_theme, device) => ({
  frame: { flex: 1 },
  white: { backgroundColor: Colors.white_01 },
  safeArea: {
    paddingTop: device.insets.top,
    paddingBottom: device.insets.bottom,
    paddingLeft: device.insets.left,
    paddingRight: device.insets.right,
  },
  // The children take part in the frame's own layout.
  shown: { display: 'contents' },
  hidden: { display: 'none' },
}))
