import { useMutation } from '@tanstack/react-query'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { CommentContent } from '../model/FeedComment'
import { FeedServices } from '../services/FeedServices'
import { FeedFormatHelper } from '../services/formatFeedAttachment'
import { Helper } from '../services/Helper'
import { editComment, editReplyComment } from './feedQueryKeys'

/** Changes a comment or a reply once the server has the new text. */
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
    // Also for whoever has left the post: the new text is nowhere to be seen.
    onError: () => showSnackBar({ txMessage: 'general.somethingWentWrong' }),
  })
