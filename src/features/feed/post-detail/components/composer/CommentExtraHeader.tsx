import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { keepsFocus } from '@/design-system/inputs/keepsFocus'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { FormMedia, type FormMediaItem } from '@/overlays/attachments/form/FormMedia'
import { MentionSuggestions } from '../../../mentions/MentionSuggestions'
import type { MentionedUsers } from '../../../mentions/mentionText'
import type { CommentDraft } from '../../model/commentText'
import { useController } from '../../model/createPostDetail'

type Props = {
  onRemoveStorageAttachment: () => void
  onMentionUser: (entry: MentionedUsers) => void
  onResetInitialComment: () => void
}

const Purpose = ({ draft, onCancel }: { draft: CommentDraft; onCancel: () => void }) => {
  const isReply = draft.type === 'Reply'
  const [person] = Object.values(draft.mention ?? {})
  return (
    <View style={styles.purpose}>
      <BaseText textColor={Colors.grey_05} numberOfLines={1} style={styles.sentence}>
        <BaseText
          textColor={Colors.grey_05}
          multilangKey={isReply ? 'orvex.post.replyingTo' : 'orvex.post.editingComment'}
        />
        {isReply && person ? (
          <BaseText fontStyle="medium" textColor={Colors.black_03}>{` ${person.displayName}`}</BaseText>
        ) : null}
      </BaseText>
      <View {...keepsFocus}>
        <Button.Text multilangLabel="general.cancel" onPress={onCancel} />
      </View>
    </View>
  )
}

/**
 * The area above the field: the comment being edited or replied to, and the suggested mentions or the
 * attachment.
 */
export const CommentExtraHeader = observer(function CommentExtraHeader(props: Props) {
  const { initialComment, mentionUsers, storageMedias, gif } = useController().state
  const media = gif ? [gif] : storageMedias
  return (
    <>
      {initialComment ? <Purpose draft={initialComment} onCancel={props.onResetInitialComment} /> : null}
      {mentionUsers.length ? (
        <MentionSuggestions
          people={mentionUsers}
          contentContainerStyle={styles.people}
          onChoose={(person) => props.onMentionUser({ [person.userId]: person })}
        />
      ) : media.length ? (
        <FormMedia media={media as FormMediaItem[]} onRemove={props.onRemoveStorageAttachment} />
      ) : null}
    </>
  )
})

const styles = StyleSheet.create({
  purpose: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.L,
    paddingTop: Spacing.M,
    paddingHorizontal: Spacing.L,
  },
  sentence: { flex: 1 },
  people: { paddingHorizontal: Spacing.L },
})
