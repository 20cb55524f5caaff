import type { ComponentType, ReactElement } from 'react'

/** The sign-in page of an external service. In a browser it opens in a window of its own. */
export type SignInPage = ComponentType<{
  url: string
  /** Called for each URL that the page navigates to. False keeps the URL from loading. */
  mayLoad: (address: string) => boolean
  /** Shown until the page has loaded. In a browser, shown as long as the window is open. */
  renderLoading: () => ReactElement
  /** Shown if the browser has blocked the window. It must call `open` from a press. */
  renderStart: (open: () => void) => ReactElement
  /** Called if the user closes the window before the sign-in is complete. */
  onLeave: () => void
}>
