import type { ComponentType, ReactNode } from 'react'

export type ViewerSurfaceProps = {
  count: number
  initIndex: number
  /** Height of a page's picture, if it is known yet. 0 for a video, which cannot be zoomed. */
  pictureHeight: (index: number) => number
  renderPage: (index: number) => ReactNode
  /** Shown over the pages. Fades while the user pulls a page down. */
  controls: ReactNode
  /** When true, the viewer fades out and then calls `onClosed`. */
  isClosing: boolean
  onClosed: () => void
  /** Called with the page that is more than half visible. */
  onIndexChange: (index: number) => void
  onClose: () => void
}

/** The dark background and the pages side by side, with all their gestures. */
export type ViewerSurface = ComponentType<ViewerSurfaceProps>
