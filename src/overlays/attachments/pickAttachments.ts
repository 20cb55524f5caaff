import { SUPPORT_FILE_TYPES } from '@/foundation/constants/AppConstants'
import { getRandomString } from '@/foundation/helpers/native/plainText'
import { handleUseCameraPermission } from '@/foundation/permissions/permissions'
import { pickDocuments } from '@/platform/document-picker'
import { takePicture } from '@/platform/system-camera'
import type { AttachmentRecord } from './AttachmentModel'

const LARGEST_PICTURE = { width: 1920, height: 1080 }

/** A new picture of the system's camera; nothing when it is refused, cancelled or fails. */
export async function pickFromCamera(): Promise<AttachmentRecord | undefined> {
  if (!(await handleUseCameraPermission())) return undefined
  const picture = await takePicture(LARGEST_PICTURE).catch(() => undefined)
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
