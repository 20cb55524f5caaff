import { observer } from 'mobx-react-lite'
import { CopyIcon } from '@/design-system/icons/CopyIcon'
import { DeleteIcon } from '@/design-system/icons/DeleteIcon'
import { EditPencilOutline } from '@/design-system/icons/EditPencilOutline'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { useStores } from '@/foundation/state/useStores'
import { type ActionRow, ActionRows } from '@/overlays/sheets/ActionRows'
import { clipboard } from '@/platform/clipboard'
import type { FeedComment } from '../../model/FeedComment'
import { copyTextOf, editOf } from '../model/commentText'

export type CommentActionSheetProps = {
  /** The comment, whose `role` must be the user's own role in the post's group. */
  comment: FeedComment
  /** Whether the user may comment on the post. Without the composer, a comment cannot be edited. */
  interactionEnabled?: boolean
}

/** The actions for a comment. The post detail screen receives an event to edit or delete the comment. */
export const CommentActionSheet = observer(function CommentActionSheet({
  comment,
  interactionEnabled = true,
}: CommentActionSheetProps) {
  const { selfUserId } = useStores().userStore
  // A comment that is still being sent cannot be edited or deleted.
  const isStored = comment.status === 'Success'
  const isAuthor = comment.author.userId === selfUserId
  const rows: (ActionRow | false)[] = [
    {
      Icon: CopyIcon,
      label: 'general.copy',
      onPress: () => void clipboard.copyText(copyTextOf(comment)).catch(() => undefined),
    },
    isStored &&
      isAuthor &&
      interactionEnabled && {
        Icon: EditPencilOutline,
        label: 'general.edit',
        onPress: () => requestAnimationFrame(() => MyEventEmitter.emit('editComment', editOf(comment))),
      },
    isStored &&
      (isAuthor || comment.role === 'ADMIN') && {
        Icon: DeleteIcon,
        label: 'general.delete',
        onPress: () =>
          MyEventEmitter.emit('deleteComment', {
            commentId: comment.id,
            parentCommentId: comment.parentCommentId,
          }),
      },
  ]
  return <ActionRows wait={0} rows={rows} />
})
