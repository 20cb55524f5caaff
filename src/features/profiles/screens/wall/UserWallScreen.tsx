import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useLayoutEffect, useState } from 'react'
import { ErrorView } from '@/design-system/feedback/ErrorView'
import { MotionView } from '@/design-system/feedback/MotionView'
import type { Motion } from '@/design-system/feedback/motion'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { FlatList } from '@/design-system/lists/FlatList'
import { listOf } from '@/design-system/lists/listOf'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { type FeedItem, useFeedViewTracking } from '@/features/feed'
import { Feed } from '@/features/feed/components'
import { useQueryUserWallFeeds } from '@/features/groups-events'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { useRecord } from '@/foundation/query/useRecord'
import { withLocalState } from '@/foundation/state/withLocalState'
import { useLanguage } from '@/i18n/useLanguage'
import { ConnectView } from '../../components/ConnectView'
import { userQueryKeys } from '../../queries/userQueryKeys'
import { askUsers } from '../../services/UserServices'
import { UserWallHeader } from './UserWallHeader'
import { initUserWallState, useController } from './useController'
import { type Wall, wallOf } from './wallOf'

const appear: Motion = { from: { opacity: 0 }, to: { opacity: 1 }, delay: 200, duration: 200 }
const skeleton = <Skeleton.List amount={5} separatorSize="none" template={<Skeleton.Feed />} />
const keyOf = ({ id }: FeedItem, index: number) => `${id}-${index}`

const BELOW_BAR = 12

function UserWall({ group, isConnected: wasConnected }: Wall) {
  const appLang = useLanguage()
  const { bottom } = useCustomInset()
  const { state, updateIsConnect, updateIsCreatingFeed, onRequestConnect } = useController()
  const { isConnected = wasConnected } = state
  const { viewCounterConfigCallbacks } = useFeedViewTracking()
  const [barHeight, setBarHeight] = useState(0)

  const query = useQueryUserWallFeeds(group.id, appLang)
  const { data, rows: posts, refetch, isRefetching } = query
  const reload = useCallback(() => void refetch(), [refetch])
  const reloadOnNextFrame = () => void requestAnimationFrame(reload)

  const { canPost } = data?.pages[0] ?? {}

  useLayoutEffect(() => updateIsConnect(wasConnected), [updateIsConnect, wasConnected])
  // biome-ignore lint/correctness/useExhaustiveDependencies: the connection decides which posts are visible
  useEffect(() => void refetch({ cancelRefetch: false }), [refetch, wasConnected])

  useEventEmitter('creatingFeed', ({ groupId }) => {
    if (groupId === group.id) updateIsCreatingFeed(true)
  })
  useEventEmitter('createFeedDone', ({ groupId, isSuccess }) => {
    updateIsCreatingFeed(false)
    if (groupId === group.id && isSuccess) reloadOnNextFrame()
  })
  useEventEmitter('feedDeleted', ({ groupId }) => {
    if (groupId === group.id) reloadOnNextFrame()
  })
  useEventEmitter('connect', ({ userId, isConnect }) => {
    if (userId !== group.createdUserId) return
    updateIsConnect(isConnect)
    // Connecting may also allow the user to post here: `canPost` comes with the posts.
    reload()
  })

  const renderItem = useCallback(
    ({ item }: RowInfo<FeedItem>) => (
      <MotionView motion={appear}>
        <Feed isShowOnNewsFeed isConnected={isConnected} appLang={appLang} data={item} />
      </MotionView>
    ),
    [isConnected, appLang],
  )

  const hasPosts = posts.length > 0
  const hasBar = !isConnected && !(isRefetching && !hasPosts)
  return (
    <ScreenRootView transparentBackground testID="user-wall-screen" onRefresh={reload}>
      <FlatList<FeedItem>
        {...listOf(query)}
        renderItem={renderItem}
        keyExtractor={keyOf}
        ListHeaderComponent={<UserWallHeader group={group} hasPosts={hasPosts} canPost={canPost} />}
        ListSkeletonComponent={skeleton}
        separatorSize="small"
        onEndReachedThreshold={3.5}
        estimatedItemSize={520}
        viewabilityConfigCallbackPairs={viewCounterConfigCallbacks}
        contentContainerStyle={{ paddingBottom: hasPosts ? bottom + (hasBar ? barHeight : 0) : 0 }}
      />
      {hasBar ? (
        <ConnectView
          style={{ paddingBottom: bottom + BELOW_BAR }}
          onLayoutView={({ nativeEvent }) => setBarHeight(nativeEvent.layout.height)}
          onConnect={() => void onRequestConnect(group.createdUserId, group.name)}
        />
      ) : null}
    </ScreenRootView>
  )
}

const LocalUserWall = withLocalState(initUserWallState, observer(UserWall))

/** The posts of one person. Fetches the person by `domain` if the route has no `group`. */
export default function UserWallScreen({ route }: { route: { params: RouteParams['userWall'] } }) {
  const { domain = '', group, isConnected = false } = route.params
  const { record, isFailed, isGone, refresh } = useRecord({
    queryKey: userQueryKeys.wall(domain).queryKey,
    queryFn: async () => wallOf(await askUsers.getUserProfileByDomain(domain)),
    enabled: !group,
    retry: false,
  })
  const wall = group ? { group, isConnected } : record
  if (wall) return <LocalUserWall {...wall} />
  return (
    <ScreenRootView
      transparentBackground
      isFailed={isFailed}
      isError={isGone}
      ErrorView={ErrorView.Empty}
      onRefresh={refresh}
    >
      {skeleton}
    </ScreenRootView>
  )
}
