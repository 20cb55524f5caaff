import { withoutDirections } from '@/foundation/helpers/plainText'
import { readEach } from '@/foundation/helpers/readEach'
import { removeHtmlXssAttacker } from '@/foundation/helpers/richText'
import { formatMultilangEventContent } from '@/i18n/helpers/eventContent'
import { LanguageHelper } from '@/i18n/LanguageHelper'
import type { ServerAttachment, ServerEvent } from '../api/serverRecords'
import type {
  CommentAttachment,
  EventOverviewItem,
  FeedMedia,
  NetworkAttachment,
  PostAttachments,
} from '../model/attachments'
import { formatUserReaction } from '../model/reactions'

/**
 * Returns three characters that depend on the URL and its position. So the ids stay the same when a post is
 * loaded again, and its pictures do not count as new.
 */
function shortTag(address: string, place: number) {
  let hash = place
  for (let i = 0; i < address.length; i++) hash = (hash * 31 + address.charCodeAt(i)) | 0
  return ((hash >>> 0) % 36 ** 3).toString(36).padStart(3, '0')
}

type ServerMedia = { thumbnail?: string; width?: number; height?: number }

function toMedia<Type extends 'image' | 'gif' | 'video'>(
  type: Type,
  path: string,
  { thumbnail, width, height }: ServerMedia,
  place = 0,
): NetworkAttachment<Type> {
  const tag = shortTag(path, place)
  return {
    id: `${type}-attachment-id-${tag}`,
    filename: `${type}-attachment-${tag}`,
    origin: 'network',
    type,
    path,
    thumbnail,
    width,
    height,
  }
}

const toLink = ({
  title,
  url,
  thumbnail,
  description,
}: NonNullable<ServerAttachment['link']>): NetworkAttachment<'link'> => ({
  id: `link-attachment-id-${shortTag(url, 0)}`,
  filename: title,
  origin: 'network',
  type: 'link',
  path: url,
  thumbnail,
  desc: description,
})

function toEvent(event: ServerEvent): EventOverviewItem {
  const { language, cover, label, subject, bodyPreview } = event
  const code = language === 'indo' ? 'id' : LanguageHelper.decodeLang(language)
  return {
    ...event,
    id: event.eventId || event.id,
    content: {
      [code]: { cover, label, subject, bodyPreview: removeHtmlXssAttacker(bodyPreview) || undefined },
    },
  }
}

type Payload<Field extends keyof ServerAttachment> = NonNullable<ServerAttachment[Field]>

const attach: Record<string, (result: PostAttachments, entry: ServerAttachment) => void> = {
  IMAGE: ({ media }, { image }) => {
    if (image?.[0]?.big) media.push(toMedia('image', image[0].big, image[0], media.length))
  },
  VIDEO: ({ media }, { video }) => {
    if (video?.url) media.push(toMedia('video', video.url, video, media.length))
  },
  FILE: (result, { file }) => {
    if (file?.url) result.file.push(toFile(file))
  },
  LINK: (result, { link }) => {
    if (link?.url) result.link = toLink(link)
  },
  Event: (result, { event }) => {
    if (event) result.event = toEvent(event)
  },
}

const toFile = ({ url, name, size }: Payload<'file'>): NetworkAttachment<'file'> => ({
  id: `file-attachment-id-${url}`,
  filename: withoutDirections(name),
  origin: 'network',
  type: 'file',
  path: url,
  size,
})

/**
 * Converts the attachments of one language version of a post. Skips entries of unknown types or without a
 * URL.
 */
export function formatFeedAttachment(entries: ServerAttachment[]): PostAttachments
export function formatFeedAttachment(entries?: ServerAttachment[] | null): PostAttachments | undefined
export function formatFeedAttachment(entries?: ServerAttachment[] | null) {
  if (!entries) return undefined
  const result: PostAttachments = { media: [] as FeedMedia[], file: [] }
  for (const entry of entries) {
    if (entry && Object.hasOwn(attach, entry.type)) attach[entry.type](result, entry)
  }
  return result
}

export const formatEventOverview = (event: ServerEvent): EventOverviewItem => ({
  ...event,
  id: event.eventId || event.id,
  // A missing time would be parsed as the current time.
  startEvent: event.startEvent ?? '',
  endEvent: event.endEvent ?? '',
  content: formatMultilangEventContent(event),
})

function formatCommentAttachment(entry?: ServerAttachment | null): CommentAttachment | undefined {
  if (entry?.type === 'GIF' && entry.gif?.[0]?.big) return toMedia('gif', entry.gif[0].big, entry.gif[0])
  if (entry?.type === 'IMAGE' && entry.image?.[0]?.big)
    return toMedia('image', entry.image[0].big, entry.image[0])
  if (entry?.type === 'LINK' && entry.link?.url) return toLink(entry.link)
  return undefined
}

export const FeedFormatHelper = {
  formatUserReaction,
  formatCommentAttachment,
  formatEventOverviewList: (events: ServerEvent[]) => readEach(events, formatEventOverview),
}
