import { device } from '@/platform/device'
import { decodeHashTags, encodeHashTags } from './hashTagShield'
import { UtilApi } from './UtilApi'
import { timeName, UtilServicesHelper } from './UtilServicesHelper'
import type {
  LinkPreview,
  UploadedAttachment,
  UploadedFileData,
  UploadedImageData,
  UploadItem,
  UploadPart,
} from './uploadTypes'

async function prepare(item: UploadItem): Promise<UploadPart> {
  const { formattedName, formattedPath } = await UtilServicesHelper.formatFilePath(item)
  return {
    id: item.id,
    name: formattedName || timeName(),
    type: UtilServicesHelper.getUploadAttachmentType(item.mime ?? ''),
    uri: formattedPath,
    size: item.size,
    width: item.width,
    height: item.height,
  }
}

/** The server answers with one entry for each part sent, in the same order. */
function pairWithParts<Entry, Data>(
  answer: unknown,
  parts: UploadPart[],
  toData: (entry: Entry, part: UploadPart) => Data,
): UploadedAttachment<Data>[] {
  if (!Array.isArray(answer) || answer.length !== parts.length) throw new Error('Invalid data')
  return parts.map((part, index) => {
    const { id, name, type } = part
    return { id, name, type, data: toData(answer[index], part) }
  })
}

/** Without its address an uploaded file is lost, and the form that contains it must not be sent. */
function checkAddress(address?: string | null): string {
  if (!address) throw new Error('Invalid data')
  return address
}

export const UtilServices = {
  async uploadAttachment(items: UploadItem[], kind: 'Image' | 'File'): Promise<UploadedAttachment[]> {
    if (items.length === 0) return []
    const upload = kind === 'File' ? UtilServices.uploadFileList : UtilServices.uploadImageList
    const parts: UploadPart[] = []
    try {
      // One at a time, because on iOS each picture is loaded in full size to scale it down.
      for (const item of items) parts.push(await prepare(item))
      return await upload(parts)
    } finally {
      for (const { uri } of parts) UtilServicesHelper.removeCopy(uri)
    }
  },

  async uploadImageList(parts: UploadPart[]) {
    const { data } = await UtilApi.uploadImageList(parts)
    return pairWithParts(data, parts, (entry: Partial<UploadedImageData> | null) => ({
      thumbnail: entry?.thumbnail ?? '',
      big: checkAddress(entry?.big),
      width: entry?.width ?? 0,
      height: entry?.height ?? 0,
      size: entry?.size ?? 0,
    }))
  },

  async uploadFileList(parts: UploadPart[]): Promise<UploadedAttachment<UploadedFileData>[]> {
    // iOS holds the whole body of a request in memory, and several large videos would end the app.
    if (device.platform === 'ios' && parts.length > 1) {
      const uploaded: UploadedAttachment<UploadedFileData>[] = []
      for (const part of parts) uploaded.push(...(await UtilServices.uploadFileList([part])))
      return uploaded
    }
    const { data } = await UtilApi.uploadFileList(parts)
    return pairWithParts(
      data,
      parts,
      (url: string | null, { name, size, width, height }): UploadedFileData => ({
        url: checkAddress(url),
        name,
        size: size ?? 0,
        width,
        height,
      }),
    )
  },

  /** Returns the translated text with its original hashtags, or the text itself if the translation fails. */
  async translate(text: string, to: string): Promise<string> {
    try {
      const { textEncode, originHashTags } = encodeHashTags(text)
      const { data } = await UtilApi.translate(textEncode, to)
      const translated: string | undefined = data?.[0]?.text
      return translated ? decodeHashTags({ textEncode: translated, originHashTags }) : text
    } catch {
      return text
    }
  },

  async getLinkData(url: string): Promise<{ type: 'LINK'; link: LinkPreview }[] | undefined> {
    try {
      const { title, description, url: address, thumbnail } = (await UtilApi.parseLink(url)).data
      return [{ type: 'LINK', link: { title, description, url: address, thumbnail } }]
    } catch {
      return undefined
    }
  },
}
