import { buildConfig } from '@/foundation/config/buildConfig'
import { buildConstants } from '@/platform/build-constants'
import { linkPaths } from '@/shell/navigation/pathConfig'
import { DeepLinkHelper } from './DeepLinkHelper'
import type { LinkParams } from './webLinks'

type PathNode = { path?: string; screens?: Record<string, PathNode | string | undefined> }

/** Maps the paths of app links to routes. */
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

/** The prefixes of app links: the company's web portal and the app's own URL scheme. */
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

/** The hosts of the link service, one per environment. The URLs of that service contain an app link. */
const airBridgeHosts = () =>
  (buildConstants.AIRBRIDGE_HOSTS ?? hostOf(buildConfig.airBridgeLink)).split(/[\s,]+/)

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

/** Removes the part of the link service. If only a path remains, converts it to an app link. */
function unwrap(url: string) {
  const link = isAirBridgeLink(url) ? formatAirBridgeLink(url) : url
  // The setting may end with a slash, which the path then lacks.
  const isPath = link.startsWith('/') || (link !== url && !/^[a-z][a-z\d+.-]*:/i.test(link))
  return isPath ? appLink(link.replace(/^\//, '')) : link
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

/**
 * Converts URLs of the web portal, the assistant and the link service to app links. Returns others unchanged.
 */
export const formatLink = (url: string) => formatPortalLink(unwrap(url))

/** The search pages of the portal and the app have the same path, but different names for the search text. */
const isPortalSearch = ({ protocol, pathname, searchParams }: URL) =>
  protocol.startsWith('http') &&
  pathname === '/search' &&
  searchParams.has('key') &&
  !searchParams.has('searchWord')

/**
 * Converts a URL to an app link. A valid app link stays unchanged, because some app paths have another
 * meaning in the portal.
 */
export function toAppLink(url: string) {
  const link = unwrap(url)
  return DeepLinkHelper.isValidDeepLink(link) && !isPortalSearch(new URL(link))
    ? link
    : formatPortalLink(link)
}
