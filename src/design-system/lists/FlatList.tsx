import { type ComponentType, memo, type ReactElement, type ReactNode, useCallback, useMemo } from 'react'
import isEqual from 'react-fast-compare'
import { ActivityIndicator } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { FailureBoundary } from '@/design-system/feedback/FailureBoundary'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { SEPARATOR_SIZE } from '@/foundation/constants/AppConstants'
import type { TextKey } from '@/i18n/textKeys'
import { EmptyList } from './EmptyList'
import { ListEndIndicator } from './ListEndIndicator'
import { emptyKind, footerKind, type SeparatorSize } from './listStates'
import { useRefreshSpinner } from './useRefreshSpinner'
import { VirtualList } from './VirtualList'
import type { RowInfo, VirtualListProps } from './virtualListTypes'

export type { ListRef } from './virtualListTypes'

export type FlatListProps<Item> = Omit<VirtualListProps<Item>, 'data' | 'onRefresh' | 'refreshing'> & {
  data?: readonly Item[] | null
  /** A page is being fetched. */
  isLoading?: boolean
  hasNextPage?: boolean
  /** Shown while the first page loads. */
  ListSkeletonComponent?: ReactNode | (() => ReactElement | null)
  /** False: an empty list shows nothing. */
  showEmptyListMessage?: boolean
  /**
   * "search-result", "search-result-with-go-back" or "event-home-result". Anything else shows the general
   * empty view.
   */
  emptyContentType?: string
  /** Translation keys. */
  emptyListMessage?: TextKey
  emptyListDesc?: TextKey
  /** Shows a message below the last row when there are no further pages. */
  listEndIndicatorVisible?: boolean
  separatorSize?: SeparatorSize
  separatorBackgroundColor?: string
  refreshing?: boolean | null
  onRefresh?: (() => void) | null
}

const rowKey = (row: unknown, index: number) => {
  const { key, id } = (row ?? {}) as { key?: unknown; id?: unknown }
  return String(key ?? id ?? index)
}

type RowProps<Item> = { row: RowInfo<Item>; draw: VirtualListProps<Item>['renderItem'] }

const Row = <Item,>({ row, draw }: RowProps<Item>) => draw(row)

function FlatListView<Item>({
  data,
  renderItem,
  keyExtractor = rowKey,
  isLoading,
  hasNextPage,
  ListSkeletonComponent,
  ListEmptyComponent,
  ListFooterComponent,
  ItemSeparatorComponent,
  showEmptyListMessage,
  emptyContentType,
  emptyListMessage,
  emptyListDesc,
  listEndIndicatorVisible,
  separatorSize = 'large',
  separatorBackgroundColor = Colors.white_04,
  refreshing,
  onRefresh,
  contentContainerStyle,
  ...rest
}: FlatListProps<Item>) {
  const { horizontal } = rest
  const rows = data ?? NO_ROWS
  const hasRows = rows.length > 0
  const spinner = useRefreshSpinner(refreshing, onRefresh, hasRows)
  const state = { hasRows, isLoading, hasNextPage, showEmptyListMessage, listEndIndicatorVisible }

  const drawRow = useCallback(
    (row: RowInfo<Item>) => (
      <FailureBoundary of={row.item}>
        <Row row={row} draw={renderItem} />
      </FailureBoundary>
    ),
    [renderItem],
  )

  // A record without a usable id must break only its own row.
  const keyOf = useCallback(
    (row: Item, index: number) => {
      const place = `row ${index}`
      try {
        return keyExtractor(row, index) ?? place
      } catch {
        return place
      }
    },
    [keyExtractor],
  )

  const Separator = useMemo((): ComponentType | undefined => {
    const size = SEPARATOR_SIZE[separatorSize]
    if (!size) return undefined
    const box = (
      <SizedBox {...{ [horizontal ? 'width' : 'height']: size }} backgroundColor={separatorBackgroundColor} />
    )
    return () => box
  }, [separatorSize, separatorBackgroundColor, horizontal])

  const footers = {
    spinner: (
      <ActivityIndicator
        size="small"
        color={Colors.grey_02}
        accessibilityLabel={translate('general.loading')}
        style={styles.spinner}
      />
    ),
    end: (
      <ListEndIndicator separatorSize={separatorSize} separatorBackgroundColor={separatorBackgroundColor} />
    ),
  }
  const footer = footerKind(state)

  return (
    <VirtualList<Item>
      keyExtractor={keyOf}
      recycleItems
      // Visible rows re-render only when `data` or `extraData` changes, but they also depend on the values
      // that `renderItem` uses.
      extraData={renderItem}
      {...rest}
      data={rows as readonly Item[]}
      renderItem={drawRow}
      ItemSeparatorComponent={ItemSeparatorComponent ?? Separator}
      ListFooterComponent={
        ListFooterComponent === undefined ? footer && footers[footer] : ListFooterComponent
      }
      ListEmptyComponent={
        hasRows
          ? undefined
          : (ListEmptyComponent ?? (
              <EmptyList
                kind={emptyKind({ ...state, horizontal, emptyContentType })}
                skeleton={ListSkeletonComponent}
                title={emptyListMessage}
                desc={emptyListDesc}
              />
            ))
      }
      contentContainerStyle={[contentContainerStyle, hasRows ? styles.content : styles.emptyContent]}
      onRefresh={onRefresh ? spinner.pull : undefined}
      refreshing={spinner.isShown}
    />
  )
}

const NO_ROWS: readonly never[] = []

/**
 * The app's list: renders only rows near the screen, and includes skeleton, empty view, paging footer,
 * separators and pull-to-refresh. `renderItem` and the callbacks should be memoised.
 */
export const FlatList = memo(FlatListView, isEqual) as typeof FlatListView

const styles = StyleSheet.create({
  spinner: { marginVertical: Spacing.L },
  content: { flexGrow: 1 },
  // The empty view fills the height below the header.
  emptyContent: { flexGrow: 1, display: 'flex', flexDirection: 'column' },
})
