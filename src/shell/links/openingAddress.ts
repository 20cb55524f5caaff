import { DeepLinkHelper } from './DeepLinkHelper'
import { isAppAddress, toAppLink } from './linkAddresses'

/**
 * The path to open instead of the page's URL, if that URL is a page of the web portal (/group/post?data=…) or
 * contains a link (/?link=…).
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

/** Call before the navigation container reads the browser's URL, because it only knows app paths. */
export function settleOpeningAddress() {
  const address = openingAddress(window.location.href)
  if (address) window.history.replaceState(null, '', address)
}
