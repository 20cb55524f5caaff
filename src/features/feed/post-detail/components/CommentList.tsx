import { type ReactNode, useCallback, useEffect, useMemo, useRef } from 'react'
import { View } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { TextButton } from '@/design-system/buttons/TextButton'
import { UserCommentSke } from '@/design-system/feedback/skeletons/UserCommentSke'
import { FlatList } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { StyleSheet } from '@/design-system/theme/styles'
import { FontSize, Spacing } from '@/design-system/theme/tokens'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import { push } from '@/foundation/navigation/navigationService'
import type { FeedProps } from '../../components/Feed'
import type { FeedComment } from '../../model/FeedComment'
import { useMutateReplyComments } from '../../queries/useMutateReplyComments'
import { useQueryComments } from '../../queries/useQueryComments'
import { useController } from '../model/createPostDetail'
import { PostHead } from './PostHead'
import { UserComment } from './thread/UserComment'

type Props = Pick<FeedProps, 'data' | 'currentLang' | 'defaultLang'> & {
  /** The composer appears only when the user has reached the end of the comments. */
  seeComment: boolean
}

const skeleton = <UserCommentSke containerStyle={{ paddingHorizontal: Spacing.L }} />
const Gap = () => <SizedBox height={FontSize.MS} />

/**
 * A list without rows never calls `onEndReached`, so this view does: the composer waits for that call, also
 * below a post without comments.
 */
function NoComments({ onEndReached, children }: { onEndReached?: () => void; children: ReactNode }) {
  const end = useRef<View>(null)
  const report = () =>
    end.current?.measureInWindow((_x, y) => {
      if (y < 2 * deviceHeight) onEndReached?.()
    })
  return (
    <View ref={end} style={styles.none} onLayout={report}>
      {children}
    </View>
  )
}

const openPerson = (domain: string) => void push('userDetail', { domain })

/** A post with its comments, the newest last. */
export function CommentList({ data: post, currentLang, defaultLang, seeComment }: Props) {
  const { id: feedId, currentUserRole, interactionEnabled, isFromUserWall } = post
  const { list, setLoading, setFooterShown, setInitialComment } = useController()
  const { data, isLoading, isFetching, isError, hasNextPage, fetchNextPage, refetch } = useQueryComments(
    feedId,
    post,
  )
  const { mutate: getReplies } = useMutateReplyComments()
  const comments = useMemo(() => data.pages.flat(), [data])

  useEffect(() => setLoading(isFetching, hasNextPage), [setLoading, isFetching, hasNextPage])

  const loadOlder = useCallback(() => {
    if (isFetching) return
    // Keeps the visible rows in place. The list's own way of doing so ends too early on slow phones, which
    // are still measuring the new rows then.
    list.current?.anchorVisibleContent()
    fetchNextPage()
  }, [list, isFetching, fetchNextPage])
  const showFooter = useCallback(() => setFooterShown(true), [setFooterShown])
  const onEndReached = seeComment ? showFooter : undefined

  const renderItem = useCallback(
    ({ item }: RowInfo<FeedComment>) => (
      <UserComment
        data={item}
        feedId={feedId}
        currentUserRole={currentUserRole}
        interactionEnabled={interactionEnabled}
        isUserWallFeed={isFromUserWall}
        onGetReply={getReplies}
        onPressAuthor={openPerson}
        onPressReactedUsers={(commentId) => push('userReactionList', { commentId, feedId })}
        onReply={setInitialComment}
      />
    ),
    [feedId, currentUserRole, interactionEnabled, isFromUserWall, getReplies, setInitialComment],
  )
  return (
    <FlatList<FeedComment>
      ref={list}
      testID="comment-list"
      data={comments}
      renderItem={renderItem}
      ListHeaderComponent={
        <PostHead data={post} currentLang={currentLang} defaultLang={defaultLang} onLoadOlder={loadOlder} />
      }
      isLoading={isLoading}
      ListSkeletonComponent={skeleton}
      ListEmptyComponent={
        isLoading ? undefined : (
          <NoComments onEndReached={onEndReached}>
            {isError && !isFetching ? (
              <TextButton multilangLabel="general.tryAgain" style={styles.retry} onPress={() => refetch()} />
            ) : null}
          </NoComments>
        )
      }
      ItemSeparatorComponent={Gap}
      // Older comments are inserted above the visible ones.
      maintainVisibleContentPosition
      estimatedItemSize={110}
      onEndReached={onEndReached}
      onEndReachedThreshold={1}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  )
}

const styles = StyleSheet.create({
  content: { paddingBottom: Spacing.L },
  none: { minHeight: 1 },
  retry: { alignSelf: 'center', padding: Spacing.L },
})
