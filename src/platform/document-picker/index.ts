import { getDocumentAsync } from 'expo-document-picker'
import { Platform } from 'react-native'
import { files } from '@/platform/files'
import { fileUrl } from '@/platform/files/fileUrl'

export type PickedDocument = {
  uri: string
  name: string
  size?: number
  mimeType?: string
  lastModified?: number
}

// On Android, the picker would copy the files on the UI thread, which freezes the app while a file is downloaded
// from the cloud.
const copiesItself = Platform.OS !== 'android'

/** More than any screen accepts. */
const TOO_LARGE = 300 * 1024 * 1024

async function copyFiles(picked: PickedDocument[]) {
  const folder = `${files.temporaryFolder}picked-${Date.now()}`
  const copies: PickedDocument[] = []
  for (const [index, file] of picked.entries()) {
    // Its screen refuses it by its size. A copy would only fill the phone.
    if (file.size && file.size > TOO_LARGE) {
      copies.push(file)
      continue
    }
    const path = `${folder}/${index}${/\.\w+$/.exec(file.name)?.[0] ?? ''}`
    await files.save(file.uri, path)
    const uri = fileUrl(path)
    // Cloud storages may not know the size.
    copies.push({ ...file, uri, size: file.size || (await files.sizeOf(uri)) })
  }
  return copies
}

/**
 * Opens the system's file picker. Returns undefined if the user cancels, or if the picker is already open.
 * The library supports both phones and browsers.
 */
export async function pickDocuments(types: string[]): Promise<PickedDocument[] | undefined> {
  try {
    const { assets } = await getDocumentAsync({
      type: types,
      multiple: true,
      base64: false,
      copyToCacheDirectory: copiesItself,
    })
    if (!assets) return undefined
    return copiesItself ? assets : await copyFiles(assets)
  } catch (error) {
    if ((error as { code?: string }).code === 'ERR_PICKING_IN_PROGRESS') return undefined
    throw error
  }
}
