import { getDocumentAsync } from 'expo-document-picker'

export type PickedDocument = {
  uri: string
  name: string
  size?: number
  mimeType?: string
  lastModified?: number
}

/** The system's file dialog; nothing when the person cancels. The library works on phones and in browsers. */
export async function pickDocuments(types: string[]): Promise<PickedDocument[] | undefined> {
  const { assets } = await getDocumentAsync({ type: types, multiple: true, base64: false })
  return assets ?? undefined
}
