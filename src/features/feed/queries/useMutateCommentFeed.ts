import { skipToken, useMutation, useQuery } from '@tanstack/react-query'
import { getSnapshot } from 'mobx-state-tree'
import { useState } from 'react'
import { isSentSince } from '@/foundation/helpers/isSentSince'
import { wordsOf } from '@/foundation/helpers/richText'
import { isMissing } from '@/foundation/http/isMissing'
import { queryClient } from '@/foundation/query/queryClient'
import { currentRootStore } from '@/foundation/state/useStores'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { CommentContent, FeedComment } from '../model/FeedComment'
import type { FeedPerson } from '../model/FeedItem'
import { INITIAL_COMMENT_REACTION } from '../model/reactions'
import { FeedServices } from '../services/FeedServices'
import { Helper } from '../services/Helper'
import { checkDeleted } from './checkDeleted'
import {
  addNewComment,
  addNewReplyComment,
  cachedThread,
  feedQueryKeys,
  updateFailedComment,
  updateNewCommentStatus,
  updateNewReplyCommentStatus,
} from './feedQueryKeys'
import { fetchCommentPage } from './fetchCommentPage'

const MOST_RETRIES = 3
const NEWEST = 9

interface NewComment {
  content: CommentContent
  feedId: string
  /** Whether the post has older comments that are not loaded yet. */
  hasMoreComment: boolean
  /** Set by the first attempt to send the comment: its time, and the ids of the comments that existed before. */
  firstTry?: { triedAt: number; known: string[] }
}

function pendingComment({ content, feedId, hasMoreComment }: NewComment): FeedComment {
  const { id, parentCommentId, message, mention } = content
  const { profile } = currentRootStore().userStore
  return {
    id,
    key: id,
    feedId,
    parentCommentId,
    message,
    mention,
    author: (profile ? getSnapshot(profile) : { userId: '', domain: '', displayName: '' }) as FeedPerson,
    status: 'Loading',
    updatedTime: Number(id),
    totalReaction: INITIAL_COMMENT_REACTION,
    replyComments: [],
    replyCommentPage: 0,
    isLastComment: !hasMoreComment,
  }
}

/**
 * The ids of the comments sent so far, also the temporary ones. Pictures without text look alike, so `isCopyOf` skips
 * these.
 */
const sent = new Set<string>()

/** Returns a function that tells whether another comment is this one, from an earlier attempt or written anew. */
function isCopyOf({ content, firstTry }: NewComment) {
  const words = wordsOf(content.message)
  return ({ id, author, message, updatedTime }: FeedComment) =>
    !!firstTry &&
    author?.userId === currentRootStore().userStore.selfUserId &&
    wordsOf(message) === words &&
    isSentSince(updatedTime, firstTry.triedAt) &&
    !firstTry.known.includes(id) &&
    !(words === '' && sent.has(id))
}

/**
 * Looks for the comment on the server: an earlier attempt may have succeeded although its response was lost.
 */
async function findArrived(comment: NewComment) {
  const { feedId, content, firstTry } = comment
  if (!firstTry) return undefined
  const commentId = content.parentCommentId || undefined
  const newest = await fetchCommentPage({ feedId, commentId, page: 0, size: NEWEST })
  return newest.find(isCopyOf(comment))
}

const { unsentComment } = feedQueryKeys
queryClient.setQueryDefaults(unsentComment._def, { gcTime: Number.POSITIVE_INFINITY })

/** The comment that failed after the user had left the post. */
export const useUnsentComment = (feedId: string) =>
  useQuery<NewComment>({ queryKey: unsentComment(feedId).queryKey, queryFn: skipToken }).data

/**
 * Removes and returns the comment of `useUnsentComment`. Returns nothing if the server has it, or if the user has
 * sent it anew. Keeps the comment if the field is not free, or if the server does not respond, which also rejects.
 */
export async function takeUnsentComment(feedId: string, isFree: () => boolean) {
  const { queryKey } = unsentComment(feedId)
  const comment = queryClient.getQueryData<NewComment>(queryKey)
  if (!comment) return undefined
  const { content } = comment
  const isSent =
    (await findArrived(comment)) || cachedThread(feedId, content.parentCommentId).some(isCopyOf(comment))
  // Another call may have taken it in the meantime.
  if (!isFree() || queryClient.getQueryData(queryKey) !== comment) return undefined
  void queryClient.resetQueries({ queryKey })
  return isSent ? undefined : content
}

/** Sends a comment or a reply, which shows at once. */
export function useMutateCommentFeed() {
  // A comment may be retried for a while. It must not be sent in the name of another user who signs in
  // meanwhile.
  const [authorId] = useState(() => currentRootStore().userStore.selfUserId)
  const isStillSignedIn = () => currentRootStore().userStore.selfUserId === authorId

  return useMutation({
    // While offline, the comment waits below the post.
    networkMode: 'online',
    retry: (failures, error) => failures < MOST_RETRIES && !isMissing(error) && isStillSignedIn(),
    onMutate: (variables: NewComment) => {
      sent.add(variables.content.id)
      const add = variables.content.parentCommentId ? addNewReplyComment : addNewComment
      add(pendingComment(variables))
    },
    mutationFn: async (comment: NewComment) => {
      const { content, feedId } = comment
      const { storage, gif, message, parentCommentId } = content
      const arrived = await findArrived(comment)
      if (arrived) return arrived
      const attachments = await Helper.getCommentAttachmentData(storage, gif, message)
      if (!isStillSignedIn()) throw new Error('The author of the comment has signed out')
      comment.firstTry ??= {
        triedAt: Date.now(),
        known: cachedThread(feedId, parentCommentId).map(({ id }) => id),
      }
      return FeedServices.commentFeed({ feedId, message, parentCommentId, attachment: attachments?.[0] })
    },
    onSuccess: (answer, { content, hasMoreComment }) => {
      const { id, parentCommentId } = content
      const stored = { ...answer, key: id }
      sent.add(stored.id)
      if (parentCommentId) updateNewReplyCommentStatus(id, parentCommentId, stored)
      else updateNewCommentStatus({ ...stored, isLastComment: !hasMoreComment }, id)
    },
    onError: (error, comment) => {
      const { feedId, content } = comment
      const { id, parentCommentId } = content
      updateFailedComment(feedId, id, parentCommentId)
      if (isMissing(error)) return void checkDeleted(feedId)
      // The comment itself shows the failure, but not if the user has left the post.
      if (cachedThread(feedId, parentCommentId).some((shown) => shown.id === id)) return
      showSnackBar({ txMessage: 'orvex.post.commentFail' })
      queryClient.setQueryData(unsentComment(feedId).queryKey, comment)
    },
  })
}
