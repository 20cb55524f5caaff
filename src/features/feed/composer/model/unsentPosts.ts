import { currentSession } from '@/foundation/state/session'
import { currentRootStore } from '@/foundation/state/useStores'
import type { AttachmentRecord } from '@/overlays/attachments/AttachmentModel'
import type { MentionedUsers } from '../../mentions/mentionText'
import type { CreateFeedState } from './CreateFeedState'

/** A post that was not sent, with all that the composer needs to restore it. */
export type UnsentPost = {
  userId: string
  /** The session in which it was written. Its files are deleted at sign-out. */
  session: object
  groupId: string
  state: CreateFeedState
  mentioned: MentionedUsers
  cameraImage?: AttachmentRecord
  fileAttachments: AttachmentRecord[]
}

/**
 * Posts that could not be sent, and those whose composer was closed by a notification or the end of the
 * session. They are kept for the next composer.
 */
let unsentPosts: UnsentPost[] = []

export const keepUnsentPost = (post: UnsentPost) => void unsentPosts.push(post)

/** Removes and returns the user's latest unsent post. With a `groupId`, only posts for that group count. */
export function takeUnsentPost(groupId?: string) {
  const { selfUserId } = currentRootStore().userStore
  unsentPosts = unsentPosts.filter(({ userId }) => userId === selfUserId)
  const post = unsentPosts.findLast((each) => !groupId || each.groupId === groupId)
  unsentPosts = unsentPosts.filter((each) => each !== post)
  if (!post || post.session === currentSession()) return post
  return {
    ...post,
    state: { ...post.state, storageMedia: [] },
    cameraImage: undefined,
    fileAttachments: [],
  }
}
