import type { ComponentType, ReactElement, Ref } from 'react'

export type WebPageHandle = { reload(): void }

export type WebPageProps = {
  ref: Ref<WebPageHandle>
  url: string
  /** Called before each page loads. False blocks the page and keeps the loading view. */
  mayLoad(): boolean
  renderLoading(): ReactElement
  renderError(): ReactElement
  /** Called after the page was opened outside the app, where it cannot be shown inside. */
  onOpenedOutside(): void
}

/** Shows a web page inside the app, with scripts and storage. */
export type WebPage = ComponentType<WebPageProps>
