import type { StackNavigationOptions } from '@react-navigation/stack'
import { useCallback, useDeferredValue, useLayoutEffect, useState } from 'react'
import { ErrorView } from '@/design-system/feedback/ErrorView'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { HeaderRight } from '@/design-system/headers/HeaderRight'
import { HeaderTitle } from '@/design-system/headers/HeaderTitle'
import { FlatList } from '@/design-system/lists/FlatList'
import { listOf } from '@/design-system/lists/listOf'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { type FeedItem, useFeedViewTracking } from '@/features/feed'
import { Feed } from '@/features/feed/components'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { useMultiEventEmitter } from '@/foundation/events/useMultiEventEmitter'
import { useMemoryWarning } from '@/foundation/hooks/useMemoryWarning'
import { navigate, push } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'
import { runAfterInteractions } from '@/platform/interactions'
import { GroupDetailHeader } from '../../components/groups/GroupDetailHeader'
import { GroupDetailSke } from '../../components/groups/GroupDetailSke'
import { useQueryGroupDetail } from '../../queries/useQueryGroupDetail'
import { useQueryGroupFeeds } from '../../queries/useQueryGroupFeeds'

type Props = {
  route: { params?: { id?: string } }
  navigation: { setOptions(options: StackNavigationOptions): void }
}

const skeleton = <Skeleton.List amount={3} separatorSize="none" template={<Skeleton.Feed />} />
const placeholder = <GroupDetailSke />

function GroupDetail({ route, navigation }: Props) {
  const id = route.params?.id ?? ''
  const appLang = useLanguage()
  const { record: group, isGone, isFailed, refetch: reloadGroup } = useQueryGroupDetail(id)
  const posts = useQueryGroupFeeds(id, group, appLang)
  const { refetch, reset } = posts
  const { viewCounterConfigCallbacks } = useFeedViewTracking()
  const [isCreatingFeed, setIsCreatingFeed] = useState(false)
  // Render only the visible rows at first, so that the screen opens faster, and those below in a second pass.
  const drawDistance = useDeferredValue(deviceHeight, 0)
  const reload = useCallback(() => void refetch(), [refetch])

  const name = group?.name
  useLayoutEffect(() => {
    const search = () => push('globalSearch', { ca: id, textSearchIn: name ?? '', type: 'GROUPS' })
    navigation.setOptions({
      headerTitle: (props) => (
        <HeaderTitle {...props} tx={name ? undefined : 'orvex.group.groupDetail'}>
          {name}
        </HeaderTitle>
      ),
      headerRight: () => <HeaderRight hideNotifyIcon onSearchIcon={search} />,
    })
  }, [navigation, id, name])

  useMultiEventEmitter(
    ['creatingFeed', 'createFeedDone', 'feedDeleted'],
    ({ event, data }) => {
      const isHere = data.groupId === id
      if (event === 'feedDeleted') return isHere && reload()
      setIsCreatingFeed(event === 'creatingFeed')
      if (event !== 'createFeedDone' || !isHere) return
      // The server may have rejected the post because the user is no longer a member.
      if (data.isSuccess) requestAnimationFrame(reload)
      else void reloadGroup()
    },
    [id, reload, reloadGroup],
  )
  useMemoryWarning(() => void reset(), [reset])

  const writePost = useCallback(() => {
    if (group) runAfterInteractions(() => navigate('createFeed', { group }))
  }, [group])
  const renderItem = useCallback(
    ({ item }: RowInfo<FeedItem>) => <Feed isShowOnNewsFeed appLang={appLang} data={item} />,
    [appLang],
  )

  return (
    <ScreenRootView
      transparentBackground
      testID={TestIDs.groupDetail.screen}
      isFailed={!group && isFailed}
      isError={isGone}
      ErrorView={ErrorView.Empty}
      onRefresh={() => void reloadGroup()}
    >
      <FlatList<FeedItem>
        {...listOf(posts, { errorStyle: styles.failure })}
        renderItem={renderItem}
        ListHeaderComponent={
          group ? (
            <GroupDetailHeader
              groupData={group}
              isCreatingFeed={isCreatingFeed}
              onOpenPostFormModal={writePost}
            />
          ) : (
            placeholder
          )
        }
        ListSkeletonComponent={skeleton}
        separatorSize="small"
        onEndReachedThreshold={3.5}
        drawDistance={drawDistance}
        estimatedItemSize={520}
        viewabilityConfigCallbackPairs={viewCounterConfigCallbacks}
      />
    </ScreenRootView>
  )
}

/** The main screen of a group. The `key` resets its state when the route changes to another group. */
export default function GroupDetailScreen(props: Props) {
  return <GroupDetail key={props.route.params?.id} {...props} />
}

// Keeps the retry button visible below the tall header.
const styles = StyleSheet.create({ failure: { paddingTop: Spacing.M, paddingBottom: Spacing.XXL } })
