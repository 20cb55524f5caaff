import { useMutation } from '@tanstack/react-query'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { CommentContent } from '../model/FeedComment'
import { FeedServices } from '../services/FeedServices'
import { FeedFormatHelper } from '../services/formatFeedAttachment'
import { Helper } from '../services/Helper'
import { editComment, editReplyComment } from './feedQueryKeys'

/** Edits a comment or a reply. The new text shows when the server has accepted it. */
export const useMutateEditComment = () =>
  useMutation({
    retry: 3,
    mutationFn: async ({ content, feedId }: { content: CommentContent; feedId: string }) => {
      const { id: commentId, storage, gif, message, mention, parentCommentId } = content
      const attachments = await Helper.getCommentAttachmentData(storage, gif, message)
      return FeedServices.editComment({
        feedId,
        commentId,
        message,
        parentCommentId,
        mention,
        attachment: attachments?.[0],
      })
    },
    onSuccess: (edit) => {
      const change = edit.parentCommentId ? editReplyComment : editComment
      change({ ...edit, attachment: FeedFormatHelper.formatCommentAttachment(edit.attachment) })
    },
    // Also shown if the user has left the post, because the new text is lost then.
    onError: () => showSnackBar({ txMessage: 'general.somethingWentWrong' }),
  })
