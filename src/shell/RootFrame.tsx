import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'

/** Fills the window. What needs gestures in a browser brings their root with it. */
export const RootFrame = ({ children }: { children: ReactNode }) => (
  <View style={styles.frame}>{children}</View>
)

const styles = StyleSheet.create({ frame: { flex: 1 } })
