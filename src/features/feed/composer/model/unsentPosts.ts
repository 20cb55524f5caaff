import { currentRootStore } from '@/foundation/state/useStores'
import type { AttachmentRecord } from '@/overlays/attachments/AttachmentModel'
import type { MentionedUsers } from '../../mentions/mentionText'
import type { CreateFeedState } from './CreateFeedState'

/** All that its author had put into a post. */
export type UnsentPost = {
  userId: string
  groupId: string
  state: CreateFeedState
  mentioned: MentionedUsers
  cameraImage?: AttachmentRecord
  fileAttachments: AttachmentRecord[]
}

/** The composer closes before a post is sent: what could not be sent waits here for the next one. */
let unsentPosts: UnsentPost[] = []

export const keepUnsentPost = (post: UnsentPost) => void unsentPosts.push(post)

/** The latest one; in a composer that writes to one group only what was meant for that group. */
export function takeUnsentPost(groupId?: string) {
  const { selfUserId } = currentRootStore().userStore
  unsentPosts = unsentPosts.filter(({ userId }) => userId === selfUserId)
  const post = unsentPosts.findLast((each) => !groupId || each.groupId === groupId)
  unsentPosts = unsentPosts.filter((each) => each !== post)
  return post
}
