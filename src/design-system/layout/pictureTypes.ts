import type { ImageProps } from 'expo-image'
import type { ComponentType } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export type PictureSource = number | string | { uri?: string | null; headers?: Record<string, string> } | null

type Shared = Pick<
  ImageProps,
  'contentFit' | 'placeholderContentFit' | 'resizeMode' | 'accessibilityLabel' | 'testID'
>

export type PictureProps = Shared & {
  source?: PictureSource
  /** Shown while the picture loads. */
  placeholder?: PictureSource
  contentPosition?: 'top' | 'center'
  /**
   * Keeps twice the resolution of the view. Phones otherwise scale a picture down to its view, and it is blurred
   * when the user zooms in.
   */
  isZoomable?: boolean
  /** Duration of the fade-in, in milliseconds. */
  transition?: number
  onLoad?: (event: { source: { width: number; height: number } }) => void
  onError?: () => void
  style?: StyleProp<ViewStyle>
}

export type Picture = ComponentType<PictureProps>
