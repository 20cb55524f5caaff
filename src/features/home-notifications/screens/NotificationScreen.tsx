import { useIsFocused, useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { View } from 'react-native'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { FlatList } from '@/design-system/lists/FlatList'
import { listOf } from '@/design-system/lists/listOf'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import { useScreenFrameStable } from '@/foundation/hooks/useScreenFrameStable'
import { useStores } from '@/foundation/state/useStores'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import { runAfterInteractions } from '@/platform/interactions'
import { Notification } from '../components/notifications/Notification'
import type { NotificationItem } from '../model/NotificationModel'

/** The title of a section, or a notification in it. */
type Row = { txTitle: TextKey } | NotificationItem

const keyOf = (row: Row) => ('txTitle' in row ? row.txTitle : row.notificationId)
const typeOf = (row: Row) => ('txTitle' in row ? 'title' : 'notification')

const skeleton = (
  <Skeleton.List
    amount={10}
    template={<Skeleton.Overview isRoundedImage imageSize={48} />}
    containerStyle={{ padding: Spacing.L }}
  />
)

/** The list of the user's notifications. */
export default observer(function NotificationScreen() {
  const lang = useLanguage()
  const { notificationStore } = useStores()
  const { fetchNotifications, checkNotificationPermission, markSeenAll } = notificationStore
  const { isLoading, isFetchingNextPage, isRefetching, isEndCursor, isMoreMissing, outcome } =
    notificationStore
  const { onPressNotification, onActionNotification } = notificationStore

  useEventEmitter('connect', (connection) => void notificationStore.followConnection(connection))

  const navigation = useNavigation()
  const isStable = useScreenFrameStable(navigation)
  // Before the first request of this visit, `outcome` may still be the failure of an earlier visit.
  const [isAsked, setIsAsked] = useState(false)
  const [isMarked, setIsMarked] = useState(false)
  useEffect(() => {
    if (!isStable) return
    const mark = () => markSeenAll().then(() => setIsMarked(true))
    const ask = () => checkNotificationPermission(navigation.isFocused)
    for (const task of [fetchNotifications, ask, mark]) {
      runAfterInteractions(() => void task())
    }
    runAfterInteractions(() => setIsAsked(true))
  }, [isStable, navigation, fetchNotifications, checkNotificationPermission, markSeenAll])

  // Notifications that arrive while the screen has focus are marked as seen too.
  const isFocused = useIsFocused()
  const hasUnseen = notificationStore.totalIndicator > 0
  useEffect(() => {
    if (isMarked && isFocused && hasUnseen) void markSeenAll()
  }, [isMarked, isFocused, hasUnseen, markSeenAll])

  const renderItem = useCallback(
    ({ item }: RowInfo<Row>) =>
      'txTitle' in item ? (
        <View style={styles.title}>
          <BaseText variant="subtitle1" fontStyle="medium" multilangKey={item.txTitle} />
        </View>
      ) : (
        <Notification data={item} lang={lang} onPress={onPressNotification} onAction={onActionNotification} />
      ),
    [lang, onPressNotification, onActionNotification],
  )

  const rows: Row[] = notificationStore.notificationSections.flatMap(({ txTitle, data }) => [
    { txTitle },
    ...data,
  ])
  const hasFailed = isAsked && outcome === 'failed' && !isLoading
  // The refresh indicator covers the first rows, so show it only after a pull and not on each visit.
  const [isPulled, setIsPulled] = useState(false)
  const reload = useCallback(() => {
    setIsPulled(true)
    void fetchNotifications().finally(() => setIsPulled(false))
  }, [fetchNotifications])
  const pages = {
    rows,
    isWaiting: isFetchingNextPage || (outcome !== 'loaded' && !hasFailed),
    isFailed: hasFailed || (isMoreMissing && !isFetchingNextPage),
    isRefreshing: isRefetching && isPulled,
    hasNextPage: !isEndCursor,
    loadMore: notificationStore.fetchMoreNotifications,
    refresh: reload,
  }
  return (
    <ScreenRootView onRefresh={reload}>
      <FlatList<Row>
        testID={TestIDs.notification.screen}
        {...listOf(pages)}
        renderItem={renderItem}
        keyExtractor={keyOf}
        getItemType={typeOf}
        stickyHeaderIndices={rows.flatMap((row, index) => ('txTitle' in row ? [index] : []))}
        separatorSize="none"
        ListSkeletonComponent={skeleton}
        onEndReachedThreshold={1.5}
        estimatedItemSize={84}
      />
    </ScreenRootView>
  )
})

const styles = StyleSheet.create({
  title: { paddingHorizontal: Spacing.L, paddingVertical: Spacing.S, backgroundColor: Colors.white_01 },
})
