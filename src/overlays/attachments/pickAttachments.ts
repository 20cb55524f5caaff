import { translate } from '@/design-system/text/translate'
import { SUPPORT_FILE_TYPES } from '@/foundation/constants/AppConstants'
import { getRandomString } from '@/foundation/helpers/plainText'
import { pickDocuments } from '@/platform/document-picker'
import { takePicture } from '@/platform/system-camera'
import { handleUseCameraPermission } from '../camera/devicePermissions'
import type { AttachmentRecord } from './AttachmentModel'

const LARGEST_PICTURE = { width: 1920, height: 1080 }

let isCameraOpen = false

/** A new picture of the system's camera; nothing when it is refused, cancelled, fails or is open already. */
export async function pickFromCamera(): Promise<AttachmentRecord | undefined> {
  // The second tap of a quick double tap would open another one behind it.
  if (isCameraOpen) return undefined
  isCameraOpen = true
  try {
    return await takeOne()
  } finally {
    isCameraOpen = false
  }
}

async function takeOne(): Promise<AttachmentRecord | undefined> {
  if (!(await handleUseCameraPermission())) return undefined
  const labels = {
    cancel: translate('general.cancel'),
    take: translate('general.inAppCamera.photo'),
    again: translate('general.inAppCamera.retake'),
    use: translate('general.inAppCamera.usePhoto'),
  }
  const picture = await takePicture(LARGEST_PICTURE, labels).catch(() => undefined)
  if (!picture) return undefined
  const { localId, filename = '', ...rest } = picture
  return { ...rest, id: localId || getRandomString(), filename, origin: 'camera', type: 'image' }
}

/** Documents of the device; nothing when the person cancels or the picker fails. */
export async function pickFromFiles(): Promise<AttachmentRecord[] | undefined> {
  const documents = await pickDocuments(SUPPORT_FILE_TYPES).catch(() => undefined)
  return documents?.map(({ uri, name = '', size = 0, mimeType }) => ({
    id: name + getRandomString(),
    filename: name,
    mime: mimeType,
    size,
    path: uri,
    origin: 'storage',
    type: 'file',
  }))
}
