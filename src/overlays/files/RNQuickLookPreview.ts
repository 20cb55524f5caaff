import { translate } from '@/design-system/text/translate'
import { previewFile } from '@/platform/quick-look'

export const RNQuickLookPreview = {
  /** Shows a local file over the app. */
  quickLookPreview(localPath: string, onClose: () => void) {
    previewFile(localPath, onClose, translate('copilot.download')).catch(() => {})
  },
}
