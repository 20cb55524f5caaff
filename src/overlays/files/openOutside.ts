import { openUrl } from '@/platform/open-url'
import { showSnackBar } from '../hosts/calls'

/** File URLs come from other users, so accept only web URLs. */
export const isWebAddress = (url: string) => /^https?:\/\/[^/?#\s]/i.test(url)

/** Opens the URL outside the app. Shows an error and returns false if that fails. */
export async function openOutside(url: string): Promise<boolean> {
  try {
    if (!isWebAddress(url)) throw new Error('Not a web address')
    await openUrl(url)
    return true
  } catch {
    showSnackBar({ txMessage: 'general.anErrorHasOccured' })
    return false
  }
}
