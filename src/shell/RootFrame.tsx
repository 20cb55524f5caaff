import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'

/**
 * The root view of the app. In a browser, components with gestures have their own `GestureHandlerRootView`.
 */
export const RootFrame = ({ children }: { children: ReactNode }) => (
  <View style={styles.frame}>{children}</View>
)

const styles = StyleSheet.create({ frame: { flex: 1 } })
