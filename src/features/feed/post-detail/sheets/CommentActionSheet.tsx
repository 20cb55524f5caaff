import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CopyIcon } from '@/design-system/icons/CopyIcon'
import { DeleteIcon } from '@/design-system/icons/DeleteIcon'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { EditPencilOutline } from '@/design-system/icons/EditPencilOutline'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useStores } from '@/foundation/state/useStores'
import type { TextKey } from '@/i18n/textKeys'
import { hideBottomSheet } from '@/overlays/hosts/calls'
import { clipboard } from '@/platform/clipboard'
import type { FeedComment } from '../../model/FeedComment'
import { copyTextOf, editOf } from '../model/commentText'

export type CommentActionSheetProps = {
  /** Its `role` is the reader's own in the post's group. */
  comment: FeedComment
}

type Row = { Icon: IconComponent; label: TextKey; isOffered: boolean; onPress: () => void }

/** What can be done with a comment. The post that shows it hears of an edit or a deletion. */
export const CommentActionSheet = observer(function CommentActionSheet({ comment }: CommentActionSheetProps) {
  const { bottom } = useCustomInset()
  const { selfUserId } = useStores().userStore
  // The server knows nothing yet of a comment that is being sent.
  const isStored = comment.status === 'Success'
  const isAuthor = comment.author.userId === selfUserId
  const rows: Row[] = [
    {
      Icon: CopyIcon,
      label: 'general.copy',
      isOffered: true,
      onPress: () => void clipboard.copyText(copyTextOf(comment)).catch(() => undefined),
    },
    {
      Icon: EditPencilOutline,
      label: 'general.edit',
      isOffered: isStored && isAuthor,
      onPress: () => requestAnimationFrame(() => MyEventEmitter.emit('editComment', editOf(comment))),
    },
    {
      Icon: DeleteIcon,
      label: 'general.delete',
      isOffered: isStored && (isAuthor || comment.role === 'ADMIN'),
      onPress: () =>
        MyEventEmitter.emit('deleteComment', {
          commentId: comment.id,
          parentCommentId: comment.parentCommentId,
        }),
    },
  ]
  return (
    <View style={[styles.column, { paddingBottom: bottom + GAP }]}>
      {rows
        .filter(({ isOffered }) => isOffered)
        .map(({ Icon, label, onPress }) => (
          <Touchable
            key={label}
            hitSlop={GAP / 2}
            style={styles.row}
            onPress={() => {
              hideBottomSheet()
              onPress()
            }}
          >
            <View style={styles.icon}>
              <Icon width={20} color={Colors.black_03} />
            </View>
            <BaseText variant="body1" multilangKey={label} />
          </Touchable>
        ))}
    </View>
  )
})

const GAP = 20

const styles = StyleSheet.create({
  column: { gap: GAP, paddingTop: Spacing.L, paddingHorizontal: Spacing.L },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XL },
  icon: { width: 22, height: 22, alignItems: 'center', justifyContent: 'center' },
})
