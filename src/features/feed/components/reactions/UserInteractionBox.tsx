import { memo, useRef, useState } from 'react'
import isEqual from 'react-fast-compare'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CommentIcon } from '@/design-system/icons/CommentIcon'
import { ShareIcon } from '@/design-system/icons/ShareIcon'
import { keepsFocus } from '@/design-system/inputs/keepsFocus'
import { useRowState } from '@/design-system/lists/useRowState'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { showBottomSheet } from '@/overlays/hosts/calls'
import type { ReactionSummary } from '../../model/reactions'
import { ViewCounter } from '../ViewCounter'
import { changeFeedReaction } from './changeFeedReaction'
import { EmojiReactedList } from './EmojiReactedList'
import { ReactPostButton } from './ReactPostButton'

export type UserInteractionBoxProps = {
  reactions: ReactionSummary
  numberOfComment?: number
  postId: string
  groupId: string
  /** The link to share. */
  dynamicLink?: string
  /** Shows the action row and the view count. */
  enableInteraction?: boolean
  enableTotalCommentPress?: boolean
  hasBorderBottom?: boolean
  /** Hidden if undefined. */
  totalView?: number
  containerStyle?: StyleProp<ViewStyle>
  onPressComment?: () => void
  onPressReactedUsers?: () => void
  onPressTotalComment?: () => void
}

const CommentMark = () => <CommentIcon width={20} color={Colors.grey_02} />
const ShareMark = () => <ShareIcon width={20} color={Colors.grey_02} />
const openInsights = () => void showBottomSheet('feedInsights')

type Of<Key extends keyof UserInteractionBoxProps> = Pick<UserInteractionBoxProps, Key>

// A reaction re-renders only the button and the summary, so that it shows at once. Everything else is in
// separate components for this reason.

const Counts = memo(function Counts(
  props: Of<'totalView' | 'numberOfComment' | 'enableTotalCommentPress' | 'onPressTotalComment'>,
) {
  const { totalView, numberOfComment } = props
  return (
    <View style={styles.counts}>
      {totalView ? (
        <Touchable onPress={openInsights} hitSlop={COUNTER_REACH}>
          <ViewCounter count={totalView} />
        </Touchable>
      ) : null}
      {numberOfComment ? (
        <Button.Text
          multilangLabel="orvex.post.totalComment"
          multiLangOptions={{ count: numberOfComment }}
          labelStyle={styles.count}
          disabled={props.enableTotalCommentPress === false}
          keepOpacity
          onPress={props.onPressTotalComment}
        />
      ) : null}
    </View>
  )
})

const CommentAndShare = memo(function CommentAndShare(
  props: Of<'onPressComment'> & { onPressShare: () => void },
) {
  return (
    <>
      <View style={[styles.cell, styles.middle]}>
        <Button.Text
          multilangLabel="orvex.post.comment"
          labelStyle={styles.action}
          Leading={CommentMark}
          hitSlop={COMMENT_REACH}
          onPress={props.onPressComment}
        />
      </View>
      <View {...keepsFocus} style={[styles.cell, styles.last]}>
        <Button.Text
          multilangLabel="orvex.post.share"
          labelStyle={styles.action}
          Leading={ShareMark}
          hitSlop={SHARE_REACH}
          onPress={props.onPressShare}
        />
      </View>
    </>
  )
})

/**
 * The area below a post: the numbers of reactions, views and comments, and the buttons to react, comment and
 * share.
 */
export const UserInteractionBox = memo(function UserInteractionBox(props: UserInteractionBoxProps) {
  const { reactions, numberOfComment = 0, postId, groupId, totalView, enableInteraction = true } = props
  // Shows a new reaction at once, even if the post comes from a list that is not updated. It applies until
  // the post has new `reactions`.
  const [chosen, setChosen] = useRowState<{ on: ReactionSummary; next: ReactionSummary } | null>(postId, null)
  const summary = chosen?.on === reactions ? chosen.next : reactions

  const react = (action: string) =>
    setChosen({ on: reactions, next: changeFeedReaction(postId, summary, action) })
  const share = () =>
    showBottomSheet('sharePost', { props: { feedId: postId, groupId, linkToShare: props.dynamicLink } })

  // These callbacks never change, so that the buttons do not re-render when a list recycles the row.
  const latest = useRef({ react, share })
  latest.current = { react, share }
  const [on] = useState(() => ({
    react: (action: string) => latest.current.react(action),
    share: () => latest.current.share(),
  }))

  return (
    <View style={[styles.box, props.containerStyle]}>
      {summary?.total || numberOfComment || totalView ? (
        <View style={styles.counters}>
          <Touchable
            testID="reacted-users"
            onPress={props.onPressReactedUsers}
            disabled={!summary?.total}
            hitSlop={COUNTER_REACH}
          >
            <EmojiReactedList data={summary} />
          </Touchable>
          <Counts
            totalView={enableInteraction ? totalView : undefined}
            numberOfComment={numberOfComment}
            enableTotalCommentPress={props.enableTotalCommentPress}
            onPressTotalComment={props.onPressTotalComment}
          />
        </View>
      ) : null}
      {enableInteraction ? (
        <View style={[styles.actions, props.hasBorderBottom && styles.lineBelow]}>
          <View style={styles.cell}>
            <ReactPostButton emojiReacted={summary?.userReacted} onSubmitReaction={on.react} />
          </View>
          <CommentAndShare onPressComment={props.onPressComment} onPressShare={on.share} />
        </View>
      ) : (
        <View style={styles.spacer} />
      )}
    </View>
  )
}, isEqual)

const COUNTER_REACH = { top: 8, bottom: 4 }
const COMMENT_REACH = { top: 8, bottom: 8, left: 5, right: 10 }
const SHARE_REACH = { top: 8, bottom: 8, left: 10, right: 20 }

const styles = StyleSheet.create({
  box: { paddingHorizontal: Spacing.L },
  counters: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 22,
    marginBottom: Spacing.XS,
  },
  counts: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  count: { color: Colors.placeholder },
  actions: {
    flexDirection: 'row',
    paddingVertical: Spacing.M,
    borderTopWidth: 1,
    borderTopColor: Colors.white_06,
  },
  lineBelow: { borderBottomWidth: 1, borderBottomColor: Colors.white_06 },
  cell: { flex: 1, flexDirection: 'row' },
  middle: { justifyContent: 'center' },
  last: { justifyContent: 'flex-end' },
  action: { color: Colors.grey_02 },
  spacer: { height: 1 },
})
