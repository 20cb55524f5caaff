import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { GifIcon } from '@/design-system/icons/GifIcon'
import { ImageAttachment } from '@/design-system/icons/ImageAttachment'
import { MentionIcon } from '@/design-system/icons/MentionIcon'
import { keepsFocus } from '@/design-system/inputs/keepsFocus'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { buildConfig } from '@/foundation/config/buildConfig'
import { canSend } from '../../model/canSend'
import { COMMENT_ATTACH_ACTIONS, type CommentAttachAction, useController } from '../../model/createPostDetail'

type Props = { isTyping: boolean; onMention: () => void; onSend: () => void }

const entries: Record<CommentAttachAction, { Icon: IconComponent; label: () => string }> = {
  'add-image': { Icon: ImageAttachment, label: () => translate('supportCenter.chooseGallery') },
  'add-gif': { Icon: GifIcon, label: () => 'GIF' },
  tag: { Icon: MentionIcon, label: () => '@' },
}

/** Without a key, the GIF provider finds nothing. */
const actions = COMMENT_ATTACH_ACTIONS.filter((action) => action !== 'add-gif' || buildConfig.giphyApiKey)

/** The send button, and while the user is typing also the buttons for attachments and mentions. */
export const CommentActions = observer(function CommentActions({ isTyping, onMention, onSend }: Props) {
  const { state, onSelectCommentAction } = useController()
  return (
    <View {...keepsFocus} style={[styles.row, isTyping && styles.below]}>
      {isTyping
        ? actions.map((action) => {
            const { Icon, label } = entries[action]
            return (
              <Touchable
                key={action}
                hitSlop={8}
                testID={`comment-${action}`}
                accessibilityLabel={label()}
                onPress={() => (action === 'tag' ? onMention() : onSelectCommentAction(action))}
              >
                <Icon width={24} height={24} color={Colors.grey_05} />
              </Touchable>
            )
          })
        : null}
      <View style={styles.send}>
        <Button.SubmitNote testID="send-comment" disabled={!canSend(state)} onPress={onSend} />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XL },
  below: { marginTop: Spacing.M },
  send: { marginLeft: 'auto' },
})
