import { type Instance, type SnapshotIn, types } from 'mobx-state-tree'
import type { UserOverviewRecord } from '@/features/profiles'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'

/** The text of a notification in one language. */
export type NotificationContent = {
  message: string
  /** Words shown in bold wherever they occur in the message. Empty ones are ignored. */
  boldWords?: (string | null | undefined)[]
  /** The text of the post, for notifications that quote one. */
  description?: string
}

export type NotificationContents = Partial<Record<AppLanguageCode, NotificationContent>>

const text = types.maybeNull(types.string)
const person = types.frozen<UserOverviewRecord | undefined>()

/** A notification. It changes when the user opens it, and when the user connects with its sender. */
export const NotificationModel = types
  .model('Notification', {
    notificationId: types.identifier,
    templateId: types.string,
    fromUser: person,
    toUser: person,
    /** The owner of the notification's object: the author of a post, or the colleague who has connected. */
    owner: person,
    userName: types.string,
    objectId: text,
    fromGroupId: text,
    groupName: text,
    /** The fields depend on the template. */
    customData: types.frozen<Record<string, any> | null>(null),
    isViewed: types.boolean,
    createdTime: types.number,
    totalLike: types.number,
    totalComment: types.number,
    content: types.frozen<NotificationContents>(),
  })
  .views((self) => ({
    /** Whether both users have connected with each other. */
    get isConnectTogether() {
      return self.customData?.isConnectTogether === 'true'
    },
    get reaction(): string | undefined {
      return self.customData?.reactIcon
    },
    get anniversary(): string | undefined {
      return self.customData?.anniversary
    },
  }))
  .actions((self) => ({
    markViewed() {
      self.isViewed = true
    },
    setConnected(isConnectTogether: boolean, content: NotificationContents) {
      self.customData = { ...self.customData, isConnectTogether: String(isConnectTogether) }
      self.content = content
    },
  }))

export type NotificationRecord = SnapshotIn<typeof NotificationModel>
export interface NotificationItem extends Instance<typeof NotificationModel> {}
