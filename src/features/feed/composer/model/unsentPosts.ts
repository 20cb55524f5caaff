import { currentRootStore } from '@/foundation/state/useStores'
import type { AttachmentRecord } from '@/overlays/attachments/AttachmentModel'
import type { MentionedUsers } from '../../mentions/mentionText'
import type { CreateFeedState } from './CreateFeedState'

/** A post that could not be sent, with all that the composer needs to restore it. */
export type UnsentPost = {
  userId: string
  groupId: string
  state: CreateFeedState
  mentioned: MentionedUsers
  cameraImage?: AttachmentRecord
  fileAttachments: AttachmentRecord[]
}

/**
 * The composer closes before its post is sent. If that fails, the post is kept here for the next composer.
 */
let unsentPosts: UnsentPost[] = []

export const keepUnsentPost = (post: UnsentPost) => void unsentPosts.push(post)

/** Removes and returns the user's latest unsent post. With a `groupId`, only posts for that group count. */
export function takeUnsentPost(groupId?: string) {
  const { selfUserId } = currentRootStore().userStore
  unsentPosts = unsentPosts.filter(({ userId }) => userId === selfUserId)
  const post = unsentPosts.findLast((each) => !groupId || each.groupId === groupId)
  unsentPosts = unsentPosts.filter((each) => each !== post)
  return post
}
