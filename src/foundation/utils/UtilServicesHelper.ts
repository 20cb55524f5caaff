import { RegexHelper } from '@/foundation/helpers/RegexHelper'
import { device } from '@/platform/device'
import { files } from '@/platform/files'
import { fileUrl } from '@/platform/files/fileUrl'
import type { UploadItem, UploadType } from './uploadTypes'

const LARGEST_WIDTH = 1280

export const timeName = () => `${Date.now()}.jpg`

/** One folder for each library item, because different pictures may have the same name. */
const copyPath = ({ id, path, filename }: UploadItem, name: string) => {
  const folder = (id || path).replace(/[^\w-]+/g, '_')
  return `${files.temporaryFolder}${folder}/${filename ? name : 'unnamed.jpg'}`
}

function copySize({ width, height }: UploadItem): [width: number, height: number] {
  if (!width || !height || width <= LARGEST_WIDTH) return [0, 0]
  return [LARGEST_WIDTH, Math.round((LARGEST_WIDTH * height) / width)]
}

interface AttachmentData {
  big?: string
  url?: string
  name?: string
  title?: string
}

const remoteForms: Record<string, (id: string, data: AttachmentData) => { name?: string; url?: string }> = {
  image: (id, { big }) => ({ name: id, url: big }),
  gif: (id, { big }) => ({ name: id, url: big }),
  file: (_, { name, url }) => ({ name, url }),
  link: (_, { title, url }) => ({ name: title, url }),
  video: (_, { title, url }) => ({ name: title || url, url }),
}

export const UtilServicesHelper = {
  getUploadAttachmentType(mime: string): UploadType {
    if (mime.includes('image')) return 'image'
    return mime.includes('video') ? 'video' : 'file'
  },

  /**
   * Items of the iOS photo library are not files, so this copies them into the temporary folder first. It never
   * reuses an earlier copy, because the user may have edited the item since.
   */
  async formatFilePath(item: UploadItem): Promise<{ formattedName: string; formattedPath: string }> {
    const { filename, path } = item
    if (device.platform !== 'ios') return { formattedName: filename ?? '', formattedPath: path }

    const name = filename || timeName()
    const mime = item.mime?.toLowerCase() ?? ''
    if (mime === 'image' && name.includes('.')) {
      const formattedName = name.replace(/[^.]*$/, 'jpg')
      const target = copyPath(item, formattedName)
      await files.copyLibraryPicture(path, target, ...copySize(item))
      return { formattedName, formattedPath: fileUrl(target) }
    }
    if (mime.includes('video') && RegexHelper.MOV_FILE_REG.test(name)) {
      const formattedName = name.replace(RegexHelper.MOV_FILE_REG, '$1.mp4')
      const target = copyPath(item, formattedName)
      await files.copyLibraryVideo(path, target)
      return { formattedName, formattedPath: fileUrl(target) }
    }
    // Other library items are copied too, because an upload would convert them to a JPEG.
    if (path.startsWith('ph://')) {
      const target = copyPath(item, name)
      await files.copyLibraryVideo(path, target)
      return { formattedName: name, formattedPath: fileUrl(target) }
    }
    return { formattedName: name, formattedPath: path }
  },

  /** Converts an attachment to the short form that the server stores. Undefined for an unknown type. */
  formatUploadedAttachmentToRemote: ({
    id,
    type,
    data,
  }: {
    id: string
    type: string
    data: AttachmentData
  }) => remoteForms[type]?.(id, data),
}
