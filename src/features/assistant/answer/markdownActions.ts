import { markdownRules } from '@/design-system/markdown/markdownRules'
import { isEmail } from '@/foundation/helpers/plainText'
import { openLink } from '@/foundation/navigation/openLink'
import { showSnackBar } from '@/overlays/hosts/calls'
import { clipboard } from '@/platform/clipboard'
import { device } from '@/platform/device'

async function copyCode(text: string) {
  await clipboard.copyText(text)
  // Android shows its own message when text is copied.
  if (device.platform !== 'android') showSnackBar({ txMessage: 'copilot.copySuccessfully' })
}

/** The Markdown rules for everything that the assistant writes: its answers and its reasoning. */
export const answerRules = (onPressImage: (source: string) => void) =>
  markdownRules({ onPressImage, onPressCopy: copyCode })

/**
 * Opens a tapped link. E-mail addresses are left to the renderer, which opens the mail app if this returns
 * true.
 */
export function pressLink(target: string) {
  if (!target) return false
  if (!isEmail(target)) openLink(target)
  return true
}
