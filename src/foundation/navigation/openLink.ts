import { openUrl } from '@/platform/open-url'

type OpenLink = (url: string) => unknown

let opener: OpenLink = (url) => openUrl(url).catch(() => {})

/** The shell knows which addresses lead into the app; until it says so, all of them open outside. */
export const setLinkOpener = (open: OpenLink) => {
  opener = open
}

/** Opens an address that somebody tapped, in the app where it has a screen for it. */
export const openLink: OpenLink = (url) => opener(url)
