import { useMutation } from '@tanstack/react-query'
import { showSnackBar } from '@/overlays/hosts/calls'
import { FeedServices } from '../services/FeedServices'
import { deleteComment, deleteReplyComment } from './feedQueryKeys'

type Deletion = { commentId: string; parentCommentId?: string; feedId: string }

/** Deletes a comment or a reply, which disappears only when the server has deleted it. */
export const useMutateDeleteComment = () =>
  useMutation({
    mutationFn: ({ commentId }: Deletion) => FeedServices.deleteComment(commentId),
    onSuccess: (isDeleted, { commentId, parentCommentId, feedId }) => {
      if (!isDeleted) return showSnackBar({ txMessage: 'general.somethingWentWrong' })
      if (parentCommentId) deleteReplyComment(commentId, parentCommentId, feedId)
      else deleteComment(commentId, feedId)
    },
  })
