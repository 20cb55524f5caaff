import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** The fields of a Lottie document that the app's own code reads. lottie-web reads more. */
export type LottieDocument = {
  v: string
  fr: number
  ip: number
  op: number
  w: number
  h: number
  assets: any[]
  layers: any[]
}

/** Resolves to the document, which is loaded on the first call only. */
export type LottieSource = () => Promise<LottieDocument>

export type LottieColorFilter = { /** Name of a layer. */ keypath: string; color: string }

export type LottieHandle = {
  /** Resumes from the current frame, or restarts an animation that has ended. */
  play: () => void
  pause: () => void
  /** Goes back to the first frame and stays there. */
  reset: () => void
}

export type LottieViewProps = {
  source: LottieSource
  /** Start as soon as the animation is shown. Default true. */
  autoPlay?: boolean
  /** Default true. */
  loop?: boolean
  speed?: number
  /** From 0 to 1: shows the frame at this position without playing. */
  progress?: number
  colorFilters?: readonly LottieColorFilter[]
  /** Called when an animation that does not loop has reached its end. */
  onAnimationFinish?: () => void
  style?: StyleProp<ViewStyle>
  testID?: string
  ref?: Ref<LottieHandle>
}
