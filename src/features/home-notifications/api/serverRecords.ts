import type { UserOverviewRecord } from '@/features/profiles'

/** A notification as the server sends it. The fields of `customData` depend on the template. */
export interface NotificationEntry {
  notificationId: string
  templateId: string
  fromUserId: string
  toUserId: string
  /** The id of the user who owns the post, comment or request. */
  ownerId: string
  /** The name of the user who caused the notification. */
  userName: string
  objectId: string | null
  /** The id of the group or the user's wall that contains the object. */
  fromGroupId: string | null
  groupName: string | null
  customData: Record<string, any> | null
  createdTime: number
  totalLike: number
  totalComment: number
  /** The text by server language, for templates whose text the server writes. */
  multiLanguageData?: Record<string, { message: string } | null>
}

/** The server may send a list as an object whose keys have no meaning. */
type Listed<T> = T[] | Record<string, T>

export interface ServerNotificationPage {
  notifications: Listed<NotificationEntry>
  users: Listed<UserOverviewRecord>
  /** The ids of the notifications that the user has opened. */
  viewedList?: string[] | null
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
