import { previewFile } from '@/platform/quick-look'

export const RNQuickLookPreview = {
  /** Shows a local file over the app. */
  quickLookPreview(localPath: string, onClose: () => void) {
    previewFile(localPath, onClose).catch(() => {})
  },
}
