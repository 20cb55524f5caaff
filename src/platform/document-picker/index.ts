import { getDocumentAsync } from 'expo-document-picker'

export type PickedDocument = {
  uri: string
  name: string
  size?: number
  mimeType?: string
  lastModified?: number
}

/**
 * The system's file dialog; nothing when the person cancels, or for a second tap while it opens. The library works on
 * phones and in browsers.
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
