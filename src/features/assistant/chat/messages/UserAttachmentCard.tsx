import type { UserAttachmentItem } from '../../model/AiChatbotModel'
import { AUDIO_MIME_PREFIX, VIDEO_MIME_PREFIX } from '../../model/attachmentLimits'
import { AudioAttachmentCard } from './AudioAttachmentCard'
import { GeneralAttachmentCard } from './GeneralAttachmentCard'
import { VideoAttachmentCard } from './VideoAttachmentCard'

/** A file attached to a question. */
export function UserAttachmentCard({ item }: { item: UserAttachmentItem }) {
  if (item.mimeType.startsWith(AUDIO_MIME_PREFIX)) return <AudioAttachmentCard item={item} />
  if (item.mimeType.startsWith(VIDEO_MIME_PREFIX)) return <VideoAttachmentCard item={item} />
  return <GeneralAttachmentCard item={item} />
}
