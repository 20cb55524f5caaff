import { getDocumentAsync } from 'expo-document-picker'

export type PickedDocument = {
  uri: string
  name: string
  size?: number
  mimeType?: string
  lastModified?: number
}

/**
 * Opens the system's file picker. Returns undefined if the user cancels, or if the picker is already open.
 * The library supports both phones and browsers.
 */
export async function pickDocuments(types: string[]): Promise<PickedDocument[] | undefined> {
  try {
    const { assets } = await getDocumentAsync({ type: types, multiple: true, base64: false })
    return assets ?? undefined
  } catch (error) {
    if ((error as { code?: string }).code === 'ERR_PICKING_IN_PROGRESS') return undefined
    throw error
  }
}
