import { useScrollToTop } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import { MotionView } from '@/design-system/feedback/MotionView'
import type { Motion } from '@/design-system/feedback/motion'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { FeedSke } from '@/design-system/feedback/skeletons/FeedSke'
import { SkeletonList } from '@/design-system/feedback/skeletons/SkeletonList'
import { FlatList, type ListRef } from '@/design-system/lists/FlatList'
import { retryFooter } from '@/design-system/lists/retryFooter'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { Colors, TAB_BAR_REACH } from '@/design-system/theme/tokens'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import { useAppStateReactive } from '@/foundation/hooks/useAppStateReactive'
import { useLoadMore } from '@/foundation/hooks/useLoadMore'
import { useMemoryWarning } from '@/foundation/hooks/useMemoryWarning'
import { keepFirstPage } from '@/foundation/query/pagedList'
import { queryClient } from '@/foundation/query/queryClient'
import { getAuthKey } from '@/foundation/storage/appStorage'
import { i18n } from '@/i18n/i18n'
import { useLanguage } from '@/i18n/useLanguage'
import { runAfterInteractions } from '@/platform/interactions'
import { Feed } from '../components/Feed'
import type { FeedItem } from '../model/FeedItem'
import { feedQueryKeys, updateNewsFeedOnTop } from '../queries/feedQueryKeys'
import { useFeedViewTracking } from '../queries/useFeedViewTracking'
import { fetchFeeds, NEWS_PAGE_SIZE, useQueryNewsFeed } from '../queries/useQueryNewsFeed'
import { NewsFeedHeader } from './NewsFeedHeader'

const STALE_AFTER_MS = 120_000

const appear: Motion = { from: { opacity: 0 }, to: { opacity: 1 }, delay: 100, duration: 200 }
const header = <NewsFeedHeader />
const endOfList = { paddingBottom: TAB_BAR_REACH }
const skeleton = (
  <SkeletonList
    amount={3}
    separatorSize="none"
    template={<FeedSke />}
    containerStyle={{ flexGrow: 1, backgroundColor: Colors.white_01 }}
  />
)

/** Requests the first page while the app is still starting. */
export const preload = () => (getAuthKey('@TOKEN') ? fetchFeeds(i18n.language) : undefined)

/** Loads the code of the post detail screen in the background. */
const prepareDetail = () =>
  runAfterInteractions(() => void import('../post-detail/screens/FeedDetailScreen').catch(() => undefined))

/** The company's news. */
export default function NewsFeedScreen() {
  const appLang = useLanguage()
  const query = useQueryNewsFeed(appLang)
  const { data, refetch, isLoading, isFetchingNextPage, isRefetching, hasNextPage, isFailed } = query
  const { viewCounterConfigCallbacks } = useFeedViewTracking()
  const loadMore = useLoadMore(query)
  const list = useRef<ListRef>(null)
  const offset = useRef(0)

  useEffect(() => prepareDetail().cancel, [])

  const toTop = useCallback(() => list.current?.scrollToOffset({ offset: 0, animated: true }), [])
  const reload = useCallback(() => {
    // React Query would refetch all loaded pages, one after another.
    if (offset.current <= 0) keepFirstPage(feedQueryKeys.news.queryKey)
    void refetch()
  }, [refetch])
  const reloadAtRest = useCallback(() => runAfterInteractions(reload), [reload])

  const tabPress = useRef({ scrollToTop: () => {} })
  tabPress.current.scrollToTop = () => void (offset.current > 0 ? toTop() : reload())
  useScrollToTop(tabPress)

  useEventEmitter('feedDeleted', reload, [reload])
  // `updateNewsFeedOnTop` keeps the lengths of the pages. If there is only one, and it is not full, a new
  // post would push out the oldest.
  const isShort = data.length < NEWS_PAGE_SIZE
  useEventEmitter(
    'createFeedDone',
    ({ isSuccess, feed }) => {
      if (!isSuccess || !feed) return
      if (isShort) reload()
      else updateNewsFeedOnTop(feed)
    },
    [isShort, reload],
  )
  useAppStateReactive(
    (away) => {
      if (away > STALE_AFTER_MS) reloadAtRest()
    },
    [reloadAtRest],
  )
  useMemoryWarning(() => {
    toTop()
    runAfterInteractions(() => void queryClient.resetQueries({ queryKey: feedQueryKeys.news.queryKey }))
  }, [toTop])

  const renderItem = useCallback(
    ({ item }: RowInfo<FeedItem>) => (
      <MotionView motion={appear}>
        <Feed isShowDestination isShowOnNewsFeed appLang={appLang} data={item} />
      </MotionView>
    ),
    [appLang],
  )
  const onScroll = useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y
  }, [])

  return (
    <ScreenRootView transparentBackground onRefresh={reload}>
      <FlatList<FeedItem>
        ref={list}
        testID={TestIDs.orvex.newsFeed.screen}
        data={data}
        renderItem={renderItem}
        ListHeaderComponent={header}
        ListSkeletonComponent={skeleton}
        isLoading={isLoading || isFetchingNextPage}
        ListEmptyComponent={isFailed ? <CouldNotLoad onRetry={reload} /> : undefined}
        ListFooterComponent={retryFooter(query)}
        hasNextPage={hasNextPage}
        listEndIndicatorVisible
        refreshing={isRefetching}
        onRefresh={reload}
        separatorSize="small"
        onEndReached={loadMore}
        onEndReachedThreshold={2}
        drawDistance={deviceHeight}
        estimatedItemSize={520}
        showsVerticalScrollIndicator={false}
        viewabilityConfigCallbackPairs={viewCounterConfigCallbacks}
        // Without posts there is no padding, so that the white placeholder reaches the edge of the screen.
        contentContainerStyle={data.length ? endOfList : undefined}
        onScroll={onScroll}
      />
    </ScreenRootView>
  )
}
