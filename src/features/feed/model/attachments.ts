import type { EventContent } from '@/i18n/helpers/eventContent'

/**
 * A picture, video, file or link on the server, in the format that the media viewer, the list of attachments
 * and the pickers share.
 */
export interface NetworkAttachment<Type extends string = string> {
  id: string
  origin: 'network'
  type: Type
  /** The title of a link, else the file's name. */
  filename: string
  /** The URL. For a picture, the one of its full size. */
  path: string
  thumbnail?: string | null
  width?: number
  height?: number
  size?: number
  desc?: string | null
}

export type FeedMedia = NetworkAttachment<'image' | 'video'>
export type FeedFile = NetworkAttachment<'file'>
export type FeedLink = NetworkAttachment<'link'>
export type CommentAttachment = NetworkAttachment<'image' | 'gif' | 'link'>

/** An event as cards and lists show it: the server's fields and its content by app language. */
export interface EventOverviewItem {
  id: string
  groupId?: string
  startEvent?: string
  endEvent?: string
  content: Partial<Record<string, EventContent>>
  [field: string]: any
}

/** The attachments of one language version of a post. */
export interface PostAttachments {
  media: FeedMedia[]
  file: FeedFile[]
  link?: FeedLink
  /** The content of the event is only in this language. */
  event?: EventOverviewItem
}
