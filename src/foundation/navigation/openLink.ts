import { portalAddress } from '@/foundation/config/portalAddress'
import { openUrl } from '@/platform/open-url'

type OpenLink = (url: string) => unknown

type LinkTo = (path: string, params?: Record<string, string | undefined>) => unknown

let opener: OpenLink = (url) => openUrl(url).catch(() => {})
let follower: LinkTo = () => {}

/** The shell knows which addresses lead into the app; until it says so, all of them open outside. */
export const setLinkOpener = (open: OpenLink, linkTo: LinkTo) => {
  opener = open
  follower = linkTo
}

/** Opens an address that somebody tapped, in the app where it has a screen for it. */
export const openLink: OpenLink = (url) => opener(url)

/** Opens a page of the company's portal by its path. */
export const openPortalPage = (path: string) => openLink(portalAddress() + path)

/** Opens what an app link with this path opens: a page inside of a tab, together with the tab. */
export const linkTo: LinkTo = (path, params) => follower(path, params)
