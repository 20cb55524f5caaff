import { push } from '@/foundation/navigation/navigationService'
import { i18n } from '@/i18n/i18n'
import type { TextKey } from '@/i18n/textKeys'
import { pickFiles } from '@/overlays/attachments/pickFiles'
import { handleUseCameraPermission } from '@/overlays/camera/devicePermissions'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { PickedDocument } from '@/platform/document-picker'
import type { AiChatbotStore } from '../model/AiChatbotStore'
import {
  AGENT_SUPPORT_FILE_TYPES,
  AUDIO_MIME_PREFIX,
  MAX_ATTACHMENTS,
  MAX_AUDIO_FILE_SIZE_BYTES,
  MAX_CONVERSATION_ATTACHMENTS,
  MAX_FILE_SIZE_BYTES,
  MAX_VIDEO_FILE_SIZE_BYTES,
  VIDEO_MIME_PREFIX,
} from '../model/attachmentLimits'
import type { PickedFile } from '../model/records'

export type GalleryPicture = { path: string; filename?: string; mime?: string; size?: number }
export type CameraCapture = {
  kind: 'photo' | 'video'
  uri: string
  size: number
  mime: string
  filename: string
}

type Limit = { bytes: number; txMessage: TextKey }
const limits = {
  document: { bytes: MAX_FILE_SIZE_BYTES, txMessage: 'copilot.limit_size_file' },
  audio: { bytes: MAX_AUDIO_FILE_SIZE_BYTES, txMessage: 'copilot.limit_size_audio_file' },
  video: { bytes: MAX_VIDEO_FILE_SIZE_BYTES, txMessage: 'copilot.limit_size_video_file' },
} satisfies Record<string, Limit>

function limitOf(type: string): Limit {
  if (type.startsWith(AUDIO_MIME_PREFIX)) return limits.audio
  return type.startsWith(VIDEO_MIME_PREFIX) ? limits.video : limits.document
}

/**
 * Returns the MIME type of a picture. A phone's photo library may report just "image", so the type then
 * depends on the file name.
 */
function typeOfPicture({ mime, filename = '' }: GalleryPicture) {
  if (mime?.includes('/')) return mime
  const [, ending = 'jpeg'] = /\.(png|webp|gif|heic)$/i.exec(filename) ?? []
  return `image/${ending.toLowerCase()}`
}

/** Adds files to the next question, and rejects those above the limits for size and number. */
export function createAttachmentIntake(store: AiChatbotStore) {
  const limitMessage = () =>
    store.attachmentLimitType === 'conversation'
      ? i18n.t('copilot.limit_conversation_files', { max: MAX_CONVERSATION_ATTACHMENTS })
      : i18n.t('copilot.limit_message_files', { max: MAX_ATTACHMENTS })
  const sayFull = () => showSnackBar({ message: limitMessage() })
  const checkSlots = () => {
    const slots = store.remainingAttachmentSlots
    if (!slots) sayFull()
    return slots
  }
  const upload = (file: PickedFile) => void store.uploadAttachment(store.selectedAgent?.id ?? '', file)

  const files = new Map<string, string>()
  /**
   * Returns the URI under which a file is already attached, or its own. Each file dialog creates a new copy
   * with a new URI, so the same file is recognised by its name, size and date.
   */
  function addressOf({ uri, name, size, lastModified }: PickedDocument) {
    const file = [name, size, lastModified].join('/')
    const held = store.pendingAttachments.find((each) => !each.failed && files.get(each.localUri) === file)
    files.set(uri, file)
    return held?.localUri ?? uri
  }

  /**
   * Uploads all files within the size limits. Shows one message for the others: for documents first, then for
   * audio, then for videos.
   */
  function uploadAll(files: PickedFile[], limitFor: (type: string) => Limit) {
    const refused = new Set<Limit>()
    for (const file of files) {
      const limit = limitFor(file.type)
      if (file.size > limit.bytes) refused.add(limit)
      else upload(file)
    }
    const first = Object.values(limits).find((limit) => refused.has(limit))
    if (first) showSnackBar({ txMessage: first.txMessage })
  }

  // `navigate` would go back to a camera or gallery that another screen has left open.
  return {
    async openCamera() {
      if (checkSlots() && (await handleUseCameraPermission())) push('inAppCamera')
    },
    /** Checks the size first, then the number of files that may still be added. */
    takeCapture({ kind, uri, size, mime, filename }: CameraCapture) {
      const limit = kind === 'video' ? limits.video : limits.document
      if (size > limit.bytes) showSnackBar({ txMessage: limit.txMessage })
      else if (checkSlots()) upload({ uri, name: filename, type: mime, size })
    },

    openPhotos() {
      const limit = checkSlots()
      if (limit) push('galleryMedia', { type: 'Photos', limit, limitMessage: limitMessage() })
    },
    takePictures(pictures: GalleryPicture[]) {
      const slots = store.remainingAttachmentSlots
      if (pictures.length > slots) sayFull()
      uploadAll(
        pictures.slice(0, slots).map((picture) => ({
          uri: picture.path,
          name: picture.filename || `photo_${Date.now()}.jpg`,
          type: typeOfPicture(picture),
          // iPhones send a copy that is much smaller than the picture in the library. Its size is not known yet.
          size: picture.path.startsWith('ph://') ? 0 : (picture.size ?? 0),
        })),
        () => limits.document,
      )
    },

    async pickFiles() {
      const slots = checkSlots()
      if (!slots) return
      const full = limitMessage()
      const picked = (await pickFiles(AGENT_SUPPORT_FILE_TYPES)) ?? []
      if (picked.length > slots) showSnackBar({ message: full })
      uploadAll(
        picked.slice(0, slots).map((document) => ({
          uri: addressOf(document),
          name: document.name || 'file',
          type: document.mimeType || 'application/octet-stream',
          size: document.size ?? 0,
        })),
        limitOf,
      )
    },
  }
}

export type AttachmentIntake = ReturnType<typeof createAttachmentIntake>
