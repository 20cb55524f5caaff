import type { StyleProp, ViewStyle } from 'react-native'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { Spacing } from '@/design-system/theme/tokens'
import type { Pages } from '@/foundation/query/usePages'
import { retryFooter } from './retryFooter'

/** The rows of most lists: a round picture with two lines. */
const skeleton = (
  <Skeleton.List
    amount={10}
    template={<Skeleton.Overview isRoundedImage imageSize={40} descSeparatorSize="tiny" />}
    containerStyle={{ padding: Spacing.L }}
  />
)

/**
 * The properties of a `FlatList` that shows pages: outline, error with a way to try again, also for a further page,
 * refresh and the line at the end. What differs on a screen is written after them.
 */
export function listOf<Row>(pages: Pages<Row>, { errorStyle }: { errorStyle?: StyleProp<ViewStyle> } = {}) {
  const { rows, isWaiting, isFailed = false, isRefreshing = false, hasNextPage, loadMore, refresh } = pages
  const isMoreMissing = isFailed && rows.length > 0 && !!hasNextPage
  return {
    data: rows,
    isLoading: isWaiting,
    hasNextPage,
    ListSkeletonComponent: skeleton,
    ListEmptyComponent:
      isFailed && rows.length === 0 ? <CouldNotLoad style={errorStyle} onRetry={refresh} /> : undefined,
    ListFooterComponent: retryFooter({
      isFetchNextPageError: isMoreMissing,
      isFetching: isWaiting,
      fetchNextPage: loadMore,
    }),
    // A list that comes in one piece needs no end.
    listEndIndicatorVisible: hasNextPage !== undefined,
    refreshing: isRefreshing,
    onRefresh: refresh as (() => void) | undefined,
    // Asked without end by a list whose end stays in sight, a failing server would get no rest.
    onEndReached: isMoreMissing ? undefined : (loadMore as (() => void) | undefined),
    onEndReachedThreshold: 1,
    showsVerticalScrollIndicator: false,
  }
}
