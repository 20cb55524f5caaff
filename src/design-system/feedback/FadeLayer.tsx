import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Fading } from './Fading'

/** A layer over its whole parent that comes and goes softly. */
export const FadeLayer = ({ isShown, children }: { isShown: boolean; children: ReactNode }) => (
  <Fading isShown={isShown} style={styles.layer}>
    <View aria-hidden={!isShown} style={styles.content}>
      {children}
    </View>
  </Fading>
)

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  content: { flex: 1 },
})
