import { markdownRules } from '@/design-system/markdown/markdownRules'
import { isEmail } from '@/foundation/helpers/plainText'
import { openLink } from '@/foundation/navigation/openLink'
import { showSnackBar } from '@/overlays/hosts/calls'
import { clipboard } from '@/platform/clipboard'
import { device } from '@/platform/device'

async function copyCode(text: string) {
  await clipboard.copyText(text)
  // Android says so itself.
  if (device.platform !== 'android') showSnackBar({ txMessage: 'copilot.copySuccessfully' })
}

/** The Markdown that the assistant writes, also in its working. */
export const answerRules = (onPressImage: (source: string) => void) =>
  markdownRules({ onPressImage, onPressCopy: copyCode })

/** The renderer opens e-mail addresses itself once it hears that they were taken. */
export function pressLink(target: string) {
  if (!target) return false
  if (!isEmail(target)) openLink(target)
  return true
}
