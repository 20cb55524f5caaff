import { open } from 'react-native-file-viewer-turbo'
import type { PreviewFile } from './types'

export const previewFile: PreviewFile = (path, onClose) => open(path, { onDismiss: onClose })
