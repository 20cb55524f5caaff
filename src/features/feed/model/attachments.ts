import type { EventContent } from '@/i18n/helpers/eventContent'

/**
 * A picture, video, file or link that the server holds, in the shape which the media viewer, the attachment tray
 * and the pickers share.
 */
export interface NetworkAttachment<Type extends string = string> {
  id: string
  origin: 'network'
  type: Type
  /** The title of a link, else the file's name. */
  filename: string
  /** The address, of a picture in its full size. */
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

/** What is attached to one language of a post. */
export interface PostAttachments {
  media: FeedMedia[]
  file: FeedFile[]
  link?: FeedLink
  /** Its content holds one language. */
  event?: EventOverviewItem
}
