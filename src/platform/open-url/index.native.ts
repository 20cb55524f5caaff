import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser'
import { Linking, Platform } from 'react-native'
import { buildConstants } from '@/platform/build-constants'
import { isSafeUrl } from './isSafeUrl'
import type { OpenUrl } from './types'

export { isSafeUrl } from './isSafeUrl'

const hostOf = (url: string) => /^\s*https:\/\/([^/?#\s]+)/i.exec(url)?.[1].toLowerCase()

const portalHosts = (buildConstants.DEEP_LINKS_PREFIXES ?? '').split(',').flatMap((url) => hostOf(url) ?? [])

/**
 * Opens a portal page in a named browser. Otherwise Android would open it in this app again, without end,
 * because the app is registered for links to the portal.
 */
async function openPortalPage(url: string) {
  const { preferredBrowserPackage, browserPackages } = await getCustomTabsSupportingBrowsersAsync()
  const browserPackage = preferredBrowserPackage ?? browserPackages[0]
  if (!browserPackage) throw new Error('The phone has no browser')
  await openBrowserAsync(url.trim(), { browserPackage })
}

/**
 * Encodes everything that iPhones would encode, but not what is encoded already. iPhones would encode that again:
 * the "%20" in "Quy%20định.pdf" would become "%2520". iOS 16 does not open "tel:0912 345 678" at all.
 */
const encodeOnce = (url: string) => encodeURI(url.trim()).replace(/%25(?=[\da-f]{2})/gi, '%')

export const openUrl: OpenUrl = async (url) => {
  if (!isSafeUrl(url)) throw new Error('This address may not be opened')
  const isPortalPage = Platform.OS === 'android' && portalHosts.includes(hostOf(url) ?? '')
  await (isPortalPage ? openPortalPage(url) : Linking.openURL(Platform.OS === 'ios' ? encodeOnce(url) : url))
}
