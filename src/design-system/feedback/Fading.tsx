import { type ReactNode, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { MotionView } from './MotionView'
import { fadeIn, fadeOut } from './motion'

export type FadingProps = {
  isShown: boolean
  /** How long it takes to come, and to go, in milliseconds. */
  duration?: number
  /** Before it comes, in milliseconds. */
  delay?: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Comes and goes softly: its children stay mounted until they have faded out. */
export function Fading({ isShown, duration = 200, delay, style, children }: FadingProps) {
  const [isMounted, setIsMounted] = useState(isShown)
  if (isShown && !isMounted) setIsMounted(true)
  if (!isMounted) return null
  return (
    <MotionView
      motion={isShown ? { ...fadeIn(duration), delay } : fadeOut(duration)}
      onEnd={isShown ? undefined : () => setIsMounted(false)}
      style={[style, !isShown && styles.leaving]}
    >
      {children}
    </MotionView>
  )
}

const styles = StyleSheet.create({ leaving: { pointerEvents: 'none' } })
