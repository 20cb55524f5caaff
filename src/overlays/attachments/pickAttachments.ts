import { SUPPORT_FILE_TYPES } from '@/foundation/constants/AppConstants'
import { getRandomString } from '@/foundation/helpers/plainText'
import { handleUseCameraPermission } from '../camera/devicePermissions'
import { takePhoto } from '../camera/takePhoto'
import type { AttachmentRecord } from './AttachmentModel'
import { pickFiles } from './pickFiles'

/** Takes a photo. Returns undefined if the user denies camera access or closes the camera. */
export async function pickFromCamera(): Promise<AttachmentRecord | undefined> {
  if (!(await handleUseCameraPermission())) return undefined
  const photo = await takePhoto()
  if (!photo) return undefined
  const { kind: _, uri, ...rest } = photo
  return { ...rest, id: getRandomString(), path: uri, origin: 'camera', type: 'image' }
}

let picks = 0
let latestPick = 0

/**
 * Opens the document picker. Returns undefined if the user cancels, or picks other documents while these are
 * still being downloaded.
 */
export async function pickFromFiles(): Promise<AttachmentRecord[] | undefined> {
  const pick = ++picks
  const documents = await pickFiles(SUPPORT_FILE_TYPES)
  if (!documents || pick < latestPick) return undefined
  latestPick = pick
  return documents.map(({ uri, name = '', size = 0, mimeType }) => ({
    id: name + getRandomString(),
    filename: name,
    mime: mimeType,
    size,
    path: uri,
    origin: 'storage',
    type: 'file',
  }))
}
