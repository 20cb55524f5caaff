import { DeepLinkHelper } from './DeepLinkHelper'
import { isAppAddress, toAppLink } from './linkAddresses'

/**
 * The address to show instead of the one that the page was opened with, when that one is a page of the web
 * portal (/group/post?data=…) or carries a link (/?link=…).
 */
export function openingAddress(href: string) {
  try {
    const carried = new URL(href).searchParams.get('link')
    if (carried && !isAppAddress(carried)) return undefined
    const link = toAppLink(carried ?? href)
    if (link === href || !DeepLinkHelper.isValidDeepLink(link)) return undefined
    const { pathname, search } = new URL(link)
    return pathname + search
  } catch {
    return undefined
  }
}

/** Before the navigation container reads the browser's address: it knows app paths alone. */
export function settleOpeningAddress() {
  const address = openingAddress(window.location.href)
  if (address) window.history.replaceState(null, '', address)
}
