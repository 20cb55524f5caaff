import { type ReactNode, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { MotionView } from './MotionView'
import { fadeIn, fadeOut } from './motion'

export type FadingProps = {
  isShown: boolean
  /** Milliseconds of the fade-in, and of the fade-out. */
  duration?: number
  /** Milliseconds before the fade-in starts. */
  delay?: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Fades its children in and out. They stay mounted until the fade-out has ended. */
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
