import { ErrorView } from '@/design-system/feedback/ErrorView'
import { listOf } from '@/design-system/lists/listOf'
import type { useGlobalSearch } from '../../queries/useGlobalSearch'
import { ListHeaderResult } from './ListHeaderResult'

const nothing = <ErrorView.Empty desc="general.noResultWereFound" />

/** Returns the header and the `FlatList` props for a list of search results. */
export function foundList<Row>(found: ReturnType<typeof useGlobalSearch>, rows: readonly Row[]) {
  const { total, isUnreadable = false } = found.data?.pages[0] ?? {}
  // If there are hits but none can be shown, show an error instead of "no results".
  const isFailed = found.isFailed || (rows.length === 0 && (isUnreadable || found.rows.length > 0))
  const { ListEmptyComponent, ...list } = listOf({ ...found, rows, isFailed })
  return {
    header: isFailed && total === undefined ? null : <ListHeaderResult total={total} />,
    list: {
      ...list,
      ListEmptyComponent: ListEmptyComponent ?? (found.isWaiting ? undefined : nothing),
      listEndIndicatorVisible: false,
    },
  }
}
