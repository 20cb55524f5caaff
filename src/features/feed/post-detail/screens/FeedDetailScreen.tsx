import { useFocusEffect } from '@react-navigation/native'
import { reaction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import { EmptyDataView } from '@/design-system/feedback/EmptyDataView'
import { FadeLayer } from '@/design-system/feedback/FadeLayer'
import { MotionView } from '@/design-system/feedback/MotionView'
import { fadeIn } from '@/design-system/feedback/motion'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { FeedSke } from '@/design-system/feedback/skeletons/FeedSke'
import { UserCommentSke } from '@/design-system/feedback/skeletons/UserCommentSke'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { goBack } from '@/foundation/navigation/navigationService'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { useStores } from '@/foundation/state/useStores'
import { withLocalState } from '@/foundation/state/withLocalState'
import { useLanguage } from '@/i18n/useLanguage'
import { showActionSheet } from '@/overlays/hosts/calls'
import { focusedInput } from '@/overlays/hosts/focusedInput'
import { keyboard } from '@/platform/keyboard'
import { FeedHeader, PostBack } from '../../components/FeedHeader'
import { openPostActions } from '../../components/postActions'
import { headerOf, openAuthor, openGroup } from '../../components/postHeader'
import type { CommentContent } from '../../model/FeedComment'
import type { FeedItem } from '../../model/FeedItem'
import { updateFeedDetailConnection } from '../../queries/feedQueryKeys'
import { useFeedDetailViewTracking } from '../../queries/useFeedViewTracking'
import { takeUnsentComment, useMutateCommentFeed, useUnsentComment } from '../../queries/useMutateCommentFeed'
import { useMutateDeleteComment } from '../../queries/useMutateDeleteComment'
import { useMutateEditComment } from '../../queries/useMutateEditComment'
import { useMutatePinFeed } from '../../queries/useMutatePinFeed'
import { useQueryFeedDetail } from '../../queries/useQueryFeedDetail'
import { CommentList } from '../components/CommentList'
import { FeedDetailFooter } from '../components/composer/FeedDetailFooter'
import { editOf } from '../model/commentText'
import { createPostDetail, RESTORE_AFTER_MS, useController } from '../model/createPostDetail'

type Props = {
  route: { params: RouteParams['postDetail'] }
  navigation: { isFocused: () => boolean }
}

/** The field has to be free for longer than the composer takes to put a half-written comment back into it. */
const FREE_AFTER_MS = RESTORE_AFTER_MS + 200

/**
 * Handles app events for the post in front. Post detail screens below it are still mounted and receive the
 * events, too.
 */
function useEvents(post: FeedItem | undefined, isInFront: () => boolean) {
  const { setInitialComment, updateMedias } = useController()
  const { mutate: deleteComment } = useMutateDeleteComment()
  const feedId = post?.id ?? ''
  const wallOwner = post?.isFromUserWall ? post.group.createdUserId : undefined

  useEventEmitter(
    'connect',
    ({ userId, isConnect }) => {
      if (userId === wallOwner) updateFeedDetailConnection(feedId, isConnect)
    },
    [feedId, wallOwner],
  )
  useEventEmitter('editComment', (draft) => isInFront() && setInitialComment(draft))
  useEventEmitter('selectMediaPhoto', (media) => isInFront() && updateMedias(media))
  useEventEmitter(
    'deleteComment',
    (deletion) => {
      if (!feedId || !isInFront()) return
      showActionSheet({
        txMessage: 'orvex.post.deleteCommentConfirm',
        txLabelConfirm: 'general.yes',
        onConfirm: () => deleteComment({ ...deletion, feedId }),
      })
    },
    [feedId, deleteComment],
  )
}

/** Gives back the comment that failed after the user had left the post, as soon as the field is free. */
function useReturnOfUnsent(
  id: string,
  isInFront: () => boolean,
  writeAgain: (unsent: CommentContent) => void,
) {
  const { state, isFree } = useController()
  const unsentComment = useUnsentComment(id)
  const isLoadingComment = unsentComment && state.isLoadingComment
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: tries again when comments load, as the server may respond by then
    useCallback(() => {
      if (!unsentComment) return
      const take = () =>
        takeUnsentComment(id, () => isInFront() && isFree()).then(
          (unsent) => unsent && writeAgain(unsent),
          () => undefined,
        )
      const options = { fireImmediately: true, delay: FREE_AFTER_MS }
      return reaction(isFree, (isFreeNow) => isFreeNow && take(), options)
    }, [unsentComment, isLoadingComment]),
  )
}

const FeedDetail = observer(function FeedDetail({ route, navigation }: Props) {
  const { id, currentLang, defaultLang } = route.params
  // Parameters restored from a URL are strings.
  const seeComment = String(route.params.seeComment) === 'true'
  const appLang = useLanguage()
  const { top } = useCustomInset()
  const { selfUserId } = useStores().userStore
  const { state, input, setFooterShown, scrollToEnd, jumpToEnd, ...controller } = useController()
  const { data, isPending, isDeleted, refetch } = useQueryFeedDetail(id, appLang)
  // Shows a post that the user has deleted here until the screen has closed.
  const [deletedPost, setDeletedPost] = useState<FeedItem>()
  const post = deletedPost ?? data
  const { mutate: sendComment } = useMutateCommentFeed()
  const { mutate: editComment } = useMutateEditComment()
  const { mutate: pinPost } = useMutatePinFeed()
  useFeedDetailViewTracking(id, !!post)
  useEvents(post, navigation.isFocused)

  const isOpened = useRef(false)
  // biome-ignore lint/correctness/useExhaustiveDependencies: also runs for new but equal parameters
  useEffect(() => {
    // Shows the composer at once, except when the screen opens for writing a comment: then `CommentList`
    // shows it at the end of the comments.
    if (!seeComment || isOpened.current) setFooterShown(true)
    if (seeComment) input.current?.focus()
    isOpened.current = true
  }, [route.params, seeComment, input, setFooterShown])

  /**
   * Puts a failed comment back into the composer, which was cleared on sending. An edit is dropped if the user has
   * already written something else.
   */
  const writeAgain = (content: CommentContent) => {
    const { type, storage, gif } = content
    if (type === 'Normal') return controller.restore(content)
    const isUntouched = !state.message || state.message === state.replaced?.message
    if (!navigation.isFocused() || state.initialComment || !isUntouched) return
    controller.setInitialComment({ ...editOf(content), type })
    controller.updateMedias(storage ?? [], gif ?? undefined)
  }
  useReturnOfUnsent(id, navigation.isFocused, writeAgain)
  const submit = (content: CommentContent) => {
    if (!post) return
    if (content.type === 'Edit') editComment({ content, feedId: id }, { onError: () => writeAgain(content) })
    else {
      const { hasMoreComment } = state
      sendComment({ content, feedId: id, hasMoreComment }, { onSuccess: scrollToEnd, onError: scrollToEnd })
      if (!content.parentCommentId) jumpToEnd()
    }
  }

  const isOwner = post?.author.userId === selfUserId
  const openActions = () => {
    if (!post) return
    const field = keyboard.isOpen() ? focusedInput() : undefined
    field?.blur()
    openPostActions(post, isOwner, pinPost, {
      onCancel: () => field?.focus(),
      onDeleted: () => {
        if (!navigation.isFocused()) return
        setDeletedPost(post)
        goBack()
      },
    })
  }

  return (
    <ScreenRootView
      testID={TestIDs.feedDetail.screen}
      style={{ paddingTop: top }}
      isError={!post && !isPending}
      ErrorView={isDeleted ? Deleted : Lost}
      onRefresh={refetch}
    >
      {post ? (
        <>
          <FeedHeader
            {...headerOf(post, selfUserId)}
            enableGoback
            lang={appLang}
            onGoback={goBack}
            onPressAuthor={() => openAuthor(post)}
            onPressGroup={() => openGroup(post)}
            onPressOtherAction={openActions}
          />
          <CommentList
            data={post}
            currentLang={currentLang}
            defaultLang={defaultLang}
            seeComment={seeComment}
          />
          <FeedDetailFooter feed={post} autoFocus={seeComment} onComment={submit} />
        </>
      ) : null}
      <FadeLayer isShown={!post && isPending}>
        <View style={[styles.skeleton, { paddingTop: top }]}>
          <PostBack onPress={goBack} style={styles.back} />
          <FeedSke />
          <UserCommentSke containerStyle={styles.comments} />
        </View>
      </FadeLayer>
    </ScreenRootView>
  )
})

const appear = fadeIn(200)
/** With its own back button, because the header of the screen belongs to the post. */
const Lost = ({ onRefresh }: { onRefresh?: () => void }) => (
  <>
    <PostBack onPress={goBack} style={styles.back} />
    <CouldNotLoad onRetry={onRefresh} />
  </>
)
const Deleted = () => (
  <MotionView motion={appear} style={styles.missing}>
    <EmptyDataView desc="general.postDeleted" />
  </MotionView>
)

const OpenedPost = withLocalState(createPostDetail, FeedDetail)

/**
 * The whole post with its comments. Another post remounts the screen, so that no state of the first one is
 * left.
 */
export default function FeedDetailScreen(props: Props) {
  return <OpenedPost key={props.route.params.id} {...props} />
}

const styles = StyleSheet.create({
  skeleton: { flex: 1, backgroundColor: Colors.white_01 },
  // Where the header of most posts has the button.
  back: { alignSelf: 'flex-start', marginTop: 20, marginLeft: Spacing.L },
  comments: { paddingTop: Spacing.L, paddingHorizontal: Spacing.L },
  missing: { flex: 1 },
})
