import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'

export type TabViewProps = { isSelected: boolean; sceneVisited: boolean; children: ReactNode }

/** Keeps the keyboard of a computer out of what cannot be seen. */
export const unreachable = { inert: true, 'aria-hidden': true }

/** A scene, mounted at its first visit. A hidden one keeps its state, but takes neither room nor touches. */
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
