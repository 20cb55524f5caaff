import type { StyleProp, ViewStyle } from 'react-native'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { Spacing } from '@/design-system/theme/tokens'
import type { Pages } from '@/foundation/query/usePages'
import { retryFooter } from './retryFooter'

/** Fits most lists: rows with a round picture and a few lines of text. */
const skeleton = (
  <Skeleton.List
    amount={10}
    template={<Skeleton.Overview isRoundedImage imageSize={40} descSeparatorSize="tiny" />}
    containerStyle={{ padding: Spacing.L }}
  />
)

/**
 * Props of a `FlatList` for the result of `usePages`: skeleton, error view with a retry button (also for
 * further pages), refresh and end message. Props written after these override them.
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
    // A list without paging needs no end message.
    listEndIndicatorVisible: hasNextPage !== undefined,
    refreshing: isRefreshing,
    onRefresh: refresh as (() => void) | undefined,
    // After a failed request, a list whose end stays visible would request the page again and again.
    onEndReached: isMoreMissing ? undefined : (loadMore as (() => void) | undefined),
    onEndReachedThreshold: 1,
    showsVerticalScrollIndicator: false,
    // The keyboard of a search field covers the last rows.
    keyboardDismissMode: 'on-drag' as const,
  }
}
