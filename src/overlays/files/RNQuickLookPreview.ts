import { translate } from '@/design-system/text/translate'
import { previewFile } from '@/platform/quick-look'

export const RNQuickLookPreview = {
  /** Shows a local file over the app. */
  quickLookPreview(localPath: string, onClose: () => void) {
    const labels = { save: translate('copilot.download'), close: translate('general.close') }
    previewFile(localPath, onClose, labels).catch(() => {})
  },
}
