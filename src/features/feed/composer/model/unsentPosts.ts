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

export const hasUnsentPost = () => unsentPosts.length > 0

/**
 * Removes and returns the user's latest unsent post. With a `groupId`, only posts for that group count. Posts
 * of an earlier session return without their files, and only if they have text: otherwise the composer would
 * look new, but post to the old destination.
 */
export function takeUnsentPost(groupId?: string) {
  const { selfUserId } = currentRootStore().userStore
  const isOfThisSession = ({ session }: UnsentPost) => session === currentSession()
  unsentPosts = unsentPosts.filter(
    (each) => each.userId === selfUserId && (isOfThisSession(each) || each.state.inputText.formatted.trim()),
  )
  const post = unsentPosts.findLast((each) => !groupId || each.groupId === groupId)
  unsentPosts = unsentPosts.filter((each) => each !== post)
  if (!post || isOfThisSession(post)) return post
  return {
    ...post,
    state: { ...post.state, storageMedia: [] },
    cameraImage: undefined,
    fileAttachments: [],
  }
}
