import { openUrl } from '@/platform/open-url'
import { showSnackBar } from '../hosts/calls'

/** Addresses of files come from other people: only web addresses are files. */
export const isWebAddress = (url: string) => /^https?:\/\/[^/?#\s]/i.test(url)

/** Hands the address to the system, and says so when that is not possible. */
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
