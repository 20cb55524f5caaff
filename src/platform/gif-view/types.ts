import type { ComponentType } from 'react'

export type GifViewProps = {
  /** How the provider names the picture. */
  mediaId: string
  /** Where it lies. */
  path: string
  isPaused: boolean
  /** How large the picture is by itself, where it does not fill its place anyway. */
  onLoad?: (size: { width: number; height: number }) => void
}

/** A picture of the GIF provider, as large as its parent. It moves unless it is paused. */
export type GifView = ComponentType<GifViewProps>
