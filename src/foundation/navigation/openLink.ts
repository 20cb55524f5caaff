import { portalAddress } from '@/foundation/config/portalAddress'
import { openUrl } from '@/platform/open-url'

type OpenLink = (url: string) => unknown

type LinkTo = (path: string, params?: Record<string, string | undefined>) => unknown

let opener: OpenLink = (url) => openUrl(url).catch(() => {})
let follower: LinkTo = () => {}

/** The shell registers how to open links in the app. Until then all links open outside the app. */
export const setLinkOpener = (open: OpenLink, linkTo: LinkTo) => {
  opener = open
  follower = linkTo
}

/** Opens a link that the user tapped: in the app if there is a screen for it, otherwise outside. */
export const openLink: OpenLink = (url) => opener(url)

/** Opens a page of the company's portal by its path. */
export const openPortalPage = (path: string) => openLink(portalAddress() + path)

/** Opens the screen of an app link by its path. Also switches to the tab that contains the screen. */
export const linkTo: LinkTo = (path, params) => follower(path, params)
