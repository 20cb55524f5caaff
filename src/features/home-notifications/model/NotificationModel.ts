import { type Instance, type SnapshotIn, types } from 'mobx-state-tree'
import type { UserOverviewRecord } from '@/features/profiles'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'

/** A notification's sentence in one language. */
export type NotificationContent = {
  message: string
  /** What stands out wherever it occurs in the message. Empty ones count for nothing. */
  boldWords?: (string | null | undefined)[]
  /** What the post says, of notifications that quote one. */
  description?: string
}

export type NotificationContents = Partial<Record<AppLanguageCode, NotificationContent>>

const text = types.maybeNull(types.string)
const person = types.frozen<UserOverviewRecord | undefined>()

/** One notification. It changes when it is viewed, and when what it offers was done. */
export const NotificationModel = types
  .model('Notification', {
    notificationId: types.identifier,
    templateId: types.string,
    fromUser: person,
    toUser: person,
    /** Whose object it is about: the author of a post, or the colleague who has connected. */
    owner: person,
    userName: types.string,
    objectId: text,
    fromGroupId: text,
    groupName: text,
    /** What it holds depends on the template. */
    customData: types.frozen<Record<string, any> | null>(null),
    isViewed: types.boolean,
    createdTime: types.number,
    totalLike: types.number,
    totalComment: types.number,
    content: types.frozen<NotificationContents>(),
  })
  .views((self) => ({
    /** Both have connected with one another. */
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
