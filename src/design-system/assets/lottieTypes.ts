import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** The parts of a Lottie document that this app reads; the player knows the rest. */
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

/** Gives the document, loading it on the first call only. */
export type LottieSource = () => Promise<LottieDocument>

export type LottieColorFilter = { /** Name of a layer. */ keypath: string; color: string }

export type LottieHandle = {
  /** Plays on from where the animation stands, or from its start when it has ended. */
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
  /** From 0 to 1: shows this moment and stands still. */
  progress?: number
  colorFilters?: readonly LottieColorFilter[]
  /** An animation that does not loop has reached its end. */
  onAnimationFinish?: () => void
  style?: StyleProp<ViewStyle>
  testID?: string
  ref?: Ref<LottieHandle>
}
