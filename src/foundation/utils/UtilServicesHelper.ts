import { RegexHelper } from '@/foundation/helpers/RegexHelper'
import { device } from '@/platform/device'
import { files } from '@/platform/files'
import { fileUrl } from '@/platform/files/fileUrl'
import type { UploadItem, UploadType } from './uploadTypes'

const LARGEST_WIDTH = 1280

export const timeName = () => `${Date.now()}.jpg`

const copyPrefix = () => `${files.temporaryFolder}upload-`
let copies = 0

/**
 * Each copy has a path of its own, because two uploads may send the same item. The numbers start at 1 again when
 * the app restarts, so new copies overwrite those that a terminated app has left.
 */
async function copyItem(formattedName: string, copyTo: (path: string) => Promise<void>) {
  const path = `${copyPrefix()}${++copies}.${formattedName.split('.').pop()}`
  try {
    await copyTo(path)
  } catch (error) {
    files.remove(path).catch(() => {}) // it may be incomplete
    throw error
  }
  return { formattedName, formattedPath: fileUrl(path) }
}

interface AttachmentData {
  big?: string
  url?: string
  name?: string
  title?: string
}

const remoteForms: Record<string, (name: string, data: AttachmentData) => { name?: string; url?: string }> = {
  image: (name, { big }) => ({ name, url: big }),
  gif: (name, { big }) => ({ name, url: big }),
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
   * Items of the iOS photo library are not files, so this copies them into the temporary folder first. Call
   * `removeCopy` after the upload.
   */
  async formatFilePath(item: UploadItem): Promise<{ formattedName: string; formattedPath: string }> {
    const { filename, path } = item
    if (device.platform !== 'ios') return { formattedName: filename ?? '', formattedPath: path }

    const name = filename || timeName()
    const mime = item.mime?.toLowerCase() ?? ''
    const copyAsItIs = (target: string) => files.copyLibraryVideo(path, target)
    if (mime === 'image' && name.includes('.')) {
      const copyStill = () =>
        copyItem(name.replace(/[^.]*$/, 'jpg'), (target) =>
          files.copyLibraryPicture(path, target, LARGEST_WIDTH),
        )
      // A JPEG of a GIF would not move, but the phone cannot copy a GIF that is only in iCloud.
      return /\.gif$/i.test(name) ? copyItem(name, copyAsItIs).catch(copyStill) : copyStill()
    }
    if (mime.includes('video') && RegexHelper.MOV_FILE_REG.test(name)) {
      return copyItem(name.replace(RegexHelper.MOV_FILE_REG, '$1.mp4'), copyAsItIs)
    }
    // Other library items are copied too, because an upload would convert them to a JPEG.
    if (path.startsWith('ph://')) return copyItem(name, copyAsItIs)
    return { formattedName: name, formattedPath: path }
  },

  /** Deletes the file if it is a copy made by `formatFilePath`. */
  removeCopy(uri: string) {
    if (!uri.startsWith(fileUrl(copyPrefix()))) return
    files.remove(decodeURIComponent(uri.slice('file://'.length))).catch(() => {})
  },

  /** Converts an attachment to the short form that the server stores. Undefined for an unknown type. */
  formatUploadedAttachmentToRemote: ({
    name,
    type,
    data,
  }: {
    name: string
    type: string
    data: AttachmentData
  }) => remoteForms[type]?.(name, data),
}
