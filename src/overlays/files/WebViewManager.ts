import { webCookies } from '@/platform/web-cookies'

export const WebViewManager = {
  /** The cookies of the app's web views for a host, as the value of a "Cookie" header. */
  getCookies: async (domain: string) => webCookies.headerFor(domain),
  clearCookies: async () => webCookies.clear(),
}
