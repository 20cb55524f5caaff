import type { ComponentType, ReactNode } from 'react'

export type ViewerSurfaceProps = {
  count: number
  initIndex: number
  /** Height of a page's picture as far as it is known by now; 0 for a video, which does not zoom. */
  pictureHeight: (index: number) => number
  renderPage: (index: number) => ReactNode
  /** Lies above the pages and fades while one is pulled down. */
  controls: ReactNode
  /** Fades out, then calls `onClosed`. */
  isClosing: boolean
  onClosed: () => void
  /** The page that is more than half in view. */
  onIndexChange: (index: number) => void
  onClose: () => void
}

/** The dark layer with its pages side by side, and everything that fingers do to them. */
export type ViewerSurface = ComponentType<ViewerSurfaceProps>
