import { buildConfig } from '@/foundation/config/buildConfig'
import { buildConstants } from '@/platform/build-constants'
import { linkPaths } from '@/shell/navigation/pathConfig'
import { DeepLinkHelper } from './DeepLinkHelper'
import type { LinkParams } from './webLinks'

type PathNode = { path?: string; screens?: Record<string, PathNode | string | undefined> }

/** Which path of an app link opens which route. */
export const CONFIG_ROUTES_DEEP_LINK = linkPaths

const { appName } = buildConfig
const APP_SCHEMES = [appName, appName.toLowerCase()]
const APP_HOST = appName.toLowerCase()

export const withQuery = (address: string, params: LinkParams = {}) => {
  const query = Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null && !Number.isNaN(value))
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value as string)}`)
    .join('&')
  return query ? `${address}?${query}` : address
}

export const appLink = (route: string, params?: LinkParams) =>
  withQuery(`${APP_SCHEMES[0]}://${APP_HOST}/${route}`, params)

const hostOf = (url: string | undefined) => {
  try {
    return new URL(url ?? '').hostname
  } catch {
    return ''
  }
}

/** What links of the app begin with: the company's portal and the app's own scheme. */
export function prefixLinks() {
  const portals = (buildConfig.deepLinkPrefix ?? '').split(',').filter(Boolean)
  return [
    ...portals.flatMap((prefix) =>
      ['https', ...APP_SCHEMES].map((scheme) => prefix.replace('https', scheme)),
    ),
    ...APP_SCHEMES.map((scheme) => `${scheme}://${APP_HOST}`),
  ]
}

export const isAppAddress = (url: string) => {
  const host = hostOf(url)
  return host !== '' && prefixLinks().some((prefix) => hostOf(prefix) === host)
}

/** Hosts of the link service, one for each environment; its links wrap one of the app's. */
const airBridgeHosts = () => (buildConstants.AIRBRIDGE_HOSTS ?? hostOf(buildConfig.airBridgeLink)).split(',')

export const isAirBridgeLink = (url: string) =>
  airBridgeHosts().some((host) => {
    const start = host ? url.indexOf(`https://${host}/`) : -1
    return start >= 0 && url.length > start + `https://${host}/`.length
  })

export const formatAirBridgeLink = (url: string) => url.replace(buildConfig.airBridgeLink ?? '', '')

export const isDeepLinkSupport = (url?: string, node?: PathNode): boolean => {
  if (!url || !node) return false
  if (node.path && url.includes(node.path)) return true
  return Object.values(node.screens ?? {}).some(
    (child) => typeof child === 'object' && isDeepLinkSupport(url, child),
  )
}

export const isDeepLink = (url: string) =>
  url !== '' &&
  (DeepLinkHelper.matchDynamicLink(url) !== undefined ||
    isDeepLinkSupport(url, CONFIG_ROUTES_DEEP_LINK as PathNode))

/** What remains of a link-service address may be a path alone. */
function unwrap(url: string) {
  const link = isAirBridgeLink(url) ? formatAirBridgeLink(url) : url
  return link.startsWith('/') ? appLink(link.slice(1)) : link
}

function formatPortalLink(url: string) {
  try {
    const { protocol, hostname } = new URL(url)
    const { route, params } = DeepLinkHelper.formatWebLink(url)
    return withQuery(`${protocol}//${hostname}/${route}`, params)
  } catch {
    return url
  }
}

/** An app link for a page of the web portal, the assistant or the link service; else the address unchanged. */
export const formatLink = (url: string) => formatPortalLink(unwrap(url))

/** The portal's search page has the path of the app's, but names the searched word differently. */
const isPortalSearch = ({ protocol, pathname, searchParams }: URL) =>
  protocol.startsWith('http') &&
  pathname === '/search' &&
  searchParams.has('key') &&
  !searchParams.has('searchWord')

/** A link that can be run stays as it is: some app paths mean something else in the portal. */
export function toAppLink(url: string) {
  const link = unwrap(url)
  return DeepLinkHelper.isValidDeepLink(link) && !isPortalSearch(new URL(link))
    ? link
    : formatPortalLink(link)
}
