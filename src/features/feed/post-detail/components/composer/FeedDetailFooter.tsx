import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { View } from 'react-native'
import { staysWithin } from '@/design-system/inputs/keepsFocus'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { ConnectView } from '@/features/profiles/components'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useLanguage } from '@/i18n/useLanguage'
import { KeyboardTrackingView } from '@/overlays/sheets/KeyboardTrackingView'
import { htmlEntities } from '@/platform/html-entities'
import { keyboard } from '@/platform/keyboard'
import { CommentInput } from '../../../mentions/CommentInput'
import type { CommentContent } from '../../../model/FeedComment'
import type { FeedItem } from '../../../model/FeedItem'
import { withNames } from '../../model/commentText'
import { useController } from '../../model/createPostDetail'
import { CommentActions } from './CommentActions'
import { CommentExtraHeader } from './CommentExtraHeader'

type Props = {
  feed: FeedItem
  autoFocus: boolean
  onComment: (content: CommentContent) => void
}

const MOST_LETTERS = 800
const BLUR_AFTER_MS = 100

const Composer = observer(function Composer({ feed, autoFocus, onComment }: Props) {
  useLanguage()
  const { bottom, keyboardExcludeInset } = useCustomInset()
  const { state, input, setText, takeContent, getMentionUsers, ...controller } = useController()
  const { initialComment, replaced } = state
  const [isFocused, setIsFocused] = useState(false)
  // Keeps the buttons beside the field visible when the tab key moves the focus to them.
  const [isBeside, setIsBeside] = useState(false)
  const groupId = feed.group.id
  const searchPeople = useCallback(
    (keyword?: string) => void getMentionUsers(keyword, groupId),
    [getMentionUsers, groupId],
  )

  useEffect(() => {
    if (!initialComment) return
    // The comment to edit has no text, so remove the text written before.
    if (!initialComment.message) input.current?.clear()
    input.current?.focus()
  }, [initialComment, input])
  // Drops the unsent comment on unmount, which also happens when the post no longer accepts comments.
  useEffect(() => controller.resetInitialComment, [controller.resetInitialComment])

  const cancel = () => {
    controller.cancelInitialComment()
    input.current?.clear()
  }
  const send = () => {
    const field = input.current
    const content = field && takeContent(field.getAllMentionedUser())
    if (!content) return
    onComment(content)
    field.clear()
    setTimeout(() => field.blur(), BLUR_AFTER_MS)
  }

  return (
    <KeyboardTrackingView
      excludeBottomInset={keyboardExcludeInset}
      // The keyboard may also open for a sheet or another screen over this one.
      onKeyboardOpened={() => isFocused && controller.scrollToEnd()}
    >
      {(isKeyboardOpen) => {
        const isTyping = isKeyboardOpen || isBeside || (isFocused && keyboard.isOpen())
        return (
          <View
            testID="comment-composer"
            style={[styles.panel, { paddingBottom: bottom }]}
            onBlur={(event) => setIsBeside(staysWithin(event))}
          >
            <CommentExtraHeader
              onRemoveStorageAttachment={controller.removeStorageAttachment}
              onMentionUser={(entry) => input.current?.selectMentionUser(entry)}
              onResetInitialComment={cancel}
            />
            <View style={[styles.content, !isTyping && styles.oneRow]}>
              <View style={!isTyping && styles.field}>
                <CommentInput
                  ref={input}
                  autoFocus={autoFocus}
                  testID="comment-input"
                  maxLength={MOST_LETTERS}
                  maxHeight={0.2 * deviceHeight}
                  placeholder={translate('orvex.post.writeComment')}
                  defaultValue={
                    initialComment
                      ? htmlEntities.decodeStrictly(initialComment.message)
                      : replaced && withNames(replaced)
                  }
                  defaultMentioned={
                    (initialComment ?? replaced)?.mention as Record<string, FeedItem['author']> | undefined
                  }
                  onChangeText={setText}
                  onGetMentionUsers={searchPeople}
                  onFocus={() => {
                    setIsFocused(true)
                    if (keyboard.isOpen()) controller.scrollToEnd()
                  }}
                  onBlur={() => setIsFocused(false)}
                />
              </View>
              <CommentActions
                isTyping={isTyping}
                onMention={() => input.current?.manualMention()}
                onSend={send}
              />
            </View>
          </View>
        )
      }}
    </KeyboardTrackingView>
  )
})

/** The footer of the post detail screen: the composer, or the reason why the user cannot comment. */
export const FeedDetailFooter = observer(function FeedDetailFooter(props: Props) {
  const { interactionEnabled, isFromUserWall, group } = props.feed
  const { bottom } = useCustomInset()
  const { state, onConnect } = useController()
  if (!state.isFooterShown) return null
  if (interactionEnabled) return <Composer {...props} />
  if (isFromUserWall) {
    return (
      <ConnectView
        style={[styles.bar, { paddingBottom: bottom + Spacing.M }]}
        // Connects with the owner of the wall, who decides who may comment. The author of the post may be a
        // guest.
        onConnect={() => onConnect(group.createdUserId ?? '', group.name ?? '')}
      />
    )
  }
  return (
    <View style={[styles.note, { paddingBottom: bottom + Spacing.L }]}>
      <BaseText
        variant="body1"
        textColor={Colors.grey_05}
        multilangKey="orvex.post.turnedOffComment"
        style={styles.noteText}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  panel: {
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.white_01,
    boxShadow: '0 -2px 12px rgba(0, 0, 0, 0.08)',
  },
  content: { paddingTop: Spacing.L, paddingHorizontal: Spacing.L, paddingBottom: Spacing.XS },
  oneRow: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  field: { flex: 1 },
  bar: { position: 'relative' },
  note: { paddingTop: Spacing.L, borderTopWidth: 0.5, borderTopColor: Colors.border },
  noteText: { textAlign: 'center' },
})
