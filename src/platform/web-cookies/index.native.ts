import CookieManager from '@preeternal/react-native-cookie-manager'
import type { WebCookies } from './types'

export const webCookies: WebCookies = {
  headerFor: (host) => CookieManager.getCookieHeader(`https://${host}/`, { iosCookieStore: 'webKit' }),
  // iOS stores the cookies of web views apart from those of the app's own requests.
  clear: async () => void (await CookieManager.clearAllStores()),
}
