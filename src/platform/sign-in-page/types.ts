import type { ComponentType, ReactElement } from 'react'

/** The page of a service where a person signs in. In a browser it is a window of its own. */
export type SignInPage = ComponentType<{
  url: string
  /** Asked for each address that the page leads to; false keeps it from loading. */
  mayLoad: (address: string) => boolean
  /** Covers the page until it has first loaded, or stands beside its window. */
  renderLoading: () => ReactElement
  /** A browser may want a press of its own before it opens a window. */
  renderStart: (open: () => void) => ReactElement
  /** The window was closed before the sign-in was over. */
  onLeave: () => void
}>
