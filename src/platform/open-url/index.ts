import { showBanner } from '@/platform/showBanner'
import { isSafeUrl } from './isSafeUrl'
import type { OpenUrl } from './types'

export { isSafeUrl } from './isSafeUrl'

const apps: Record<string, string> = { tel: 'Phone', sms: 'Messages', mailto: 'Mail' }

export const openUrl: OpenUrl = async (url) => {
  if (!isSafeUrl(url)) throw new Error('This address may not be opened')
  if (/^\s*https?:/i.test(url)) {
    window.open(url, '_blank', 'noopener,noreferrer')
    return
  }
  const [scheme, target] = url.trim().split(/:(?:\/\/)?(.*)/s)
  // A desktop without a matching app does nothing, so show what would have opened.
  showBanner(apps[scheme.toLowerCase()] ?? 'Opening another app', target.split('?')[0])
  const link = document.createElement('a')
  link.href = url
  link.target = '_top' // the Content-Security-Policy blocks other schemes inside a frame
  link.click()
}
