import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { MotionView } from './MotionView'
import { fadeIn, fadeOut } from './motion'

const FADE_MS = 200

/** A layer over its whole parent that comes and goes softly. */
export function FadeLayer({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  const [isMounted, setIsMounted] = useState(isShown)
  if (isShown && !isMounted) setIsMounted(true)
  if (!isMounted) return null
  return (
    <MotionView
      motion={isShown ? fadeIn(FADE_MS) : fadeOut(FADE_MS)}
      onEnd={isShown ? undefined : () => setIsMounted(false)}
      style={[styles.layer, !isShown && styles.leaving]}
    >
      <View aria-hidden={!isShown} style={styles.content}>
        {children}
      </View>
    </MotionView>
  )
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  content: { flex: 1 },
  leaving: { pointerEvents: 'none' },
})
