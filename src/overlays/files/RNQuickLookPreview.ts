import { translate } from '@/design-system/text/translate'
import { previewFile } from '@/platform/quick-look'

export const RNQuickLookPreview = {
  /** Shows a local file over the app. Calls `onFailed` if the phone cannot show it. */
  quickLookPreview(localPath: string, onClose: () => void, onFailed: () => void) {
    const labels = { save: translate('copilot.download'), close: translate('general.close') }
    let isShown = true
    // After a failure, the library would still call it when the user closes another file.
    const close = () => isShown && onClose()
    previewFile(localPath, close, labels).catch(() => {
      isShown = false
      onFailed()
    })
  },
}
