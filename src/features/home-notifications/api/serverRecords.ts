import type { UserOverviewRecord } from '@/features/profiles'

/** A notification as the back end lists it. What its custom data holds depends on the template. */
export interface NotificationEntry {
  notificationId: string
  templateId: string
  fromUserId: string
  toUserId: string
  /** Whose post, comment or request it is about. */
  ownerId: string
  /** Who caused it. */
  userName: string
  objectId: string | null
  /** The group or the personal wall that the object belongs to. */
  fromGroupId: string | null
  groupName: string | null
  customData: Record<string, any> | null
  createdTime: number
  totalLike: number
  totalComment: number
  /** The sentence by server language, of templates that the back end words itself. */
  multiLanguageData?: Record<string, { message: string } | null>
}

/** Lists may come as maps, whose keys say nothing. */
type Listed<T> = T[] | Record<string, T>

export interface ServerNotificationPage {
  notifications: Listed<NotificationEntry>
  users: Listed<UserOverviewRecord>
  /** The ids of those that were opened before. */
  viewedList: string[]
  totalUnseen: number
}

export interface ServerQuickAction {
  quickActionId?: string
  icon?: string | null
  link?: string | null
  mobile?: boolean
  /** By server language. */
  multiLanguageData?: Record<string, { displayName?: string | null; description?: string | null } | null>
}
