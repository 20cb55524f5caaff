import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'

export type TabViewProps = { isSelected: boolean; sceneVisited: boolean; children: ReactNode }

/** Excludes hidden content from keyboard focus and screen readers. */
const unreachable = { inert: true, 'aria-hidden': true }

/**
 * A scene, mounted when first selected. While hidden it keeps its state, but takes no space and no touches.
 */
export function TabView({ isSelected, sceneVisited, children }: TabViewProps) {
  if (!sceneVisited) return null
  return (
    <View
      style={isSelected ? styles.shown : styles.hidden}
      pointerEvents={isSelected ? 'auto' : 'none'}
      {...(isSelected ? undefined : unreachable)}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  shown: { opacity: 1 },
  hidden: { opacity: 0, position: 'absolute', top: 0, left: 0, right: 0 },
})
