import type { ComponentType } from 'react'

export type GifViewProps = {
  /** The provider's id of the GIF. */
  mediaId: string
  /** The URL of the GIF. */
  path: string
  isPaused: boolean
  /** Called with the GIF's natural size. Only in a browser. */
  onLoad?: (size: { width: number; height: number }) => void
}

/** A GIF of the provider that fills its parent. It plays unless it is paused. */
export type GifView = ComponentType<GifViewProps>
