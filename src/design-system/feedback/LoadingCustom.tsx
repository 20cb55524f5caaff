import { Image } from 'react-native'
import { images } from '@/design-system/assets/images'
import { MotionView } from './MotionView'

export type LoadingCustomProps = {
  /** Null: `width` and `height` apply. */
  size?: number | null
  width?: number
  height?: number
  /** Milliseconds for one turn. */
  duration?: number
  tintColor?: string
}

/** The app's spinner. */
export function LoadingCustom({
  size = 48,
  width = 48,
  height = 48,
  duration = 1500,
  tintColor,
}: LoadingCustomProps) {
  const box = { width: size ?? width, height: size ?? height }
  return (
    <MotionView
      motion={{ from: { turn: 0 }, to: { turn: 360 }, duration, easing: 'linear', repeat: 'again' }}
      style={box}
    >
      <Image source={images.spinner} style={box} tintColor={tintColor} />
    </MotionView>
  )
}
