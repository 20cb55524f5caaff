import type { ReactNode } from 'react'
import { View } from 'react-native'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { StyleSheet } from '@/design-system/theme/styles'
import { Fading } from './Fading'

/** A layer that covers its parent and fades in and out. */
export const FadeLayer = ({ isShown, children }: { isShown: boolean; children: ReactNode }) => (
  <Fading isShown={isShown} style={styles.layer}>
    <View aria-hidden={!isShown} style={styles.content}>
      {children}
    </View>
  </Fading>
)

const styles = StyleSheet.create({
  layer: absoluteFill,
  content: { flex: 1 },
})
