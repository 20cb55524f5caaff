import type { ComponentType, ReactElement, Ref } from 'react'

export type WebPageHandle = { reload(): void }

export type WebPageProps = {
  ref: Ref<WebPageHandle>
  url: string
  /** Asked before each page; false leaves the loading view where it is. */
  mayLoad(): boolean
  renderLoading(): ReactElement
  renderError(): ReactElement
  /** Where no page can be shown inside the app: it has been opened outside. */
  onOpenedOutside(): void
}

/** A page of the web with all its abilities, inside the app. */
export type WebPage = ComponentType<WebPageProps>
