import type { LegendListProps, LegendListRef } from '@legendapp/list/react-native'
import type { ComponentType, ReactElement, ReactNode, Ref } from 'react'
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native'

/** Methods for scrolling and measuring the list. */
export type ListRef = LegendListRef

export type RowInfo<Item> = { item: Item; index: number; data: readonly Item[]; extraData: any }

type ListPart = ComponentType<any> | ReactElement | null

export type VirtualListProps<Item> = Omit<
  ScrollViewProps,
  'children' | 'refreshControl' | 'stickyHeaderIndices' | 'ref' | 'maintainVisibleContentPosition'
> &
  Pick<
    LegendListProps<Item>,
    | 'alignItemsAtEnd'
    | 'alwaysRender'
    | 'dataKey'
    | 'drawDistance'
    | 'estimatedItemSize'
    | 'extraData'
    | 'getFixedItemSize'
    | 'getItemType'
    | 'initialScrollAtEnd'
    | 'initialScrollIndex'
    | 'initialScrollOffset'
    | 'itemsAreEqual'
    | 'keyExtractor'
    | 'maintainScrollAtEnd'
    | 'maintainScrollAtEndThreshold'
    | 'maintainVisibleContentPosition'
    | 'numColumns'
    | 'onEndReached'
    | 'onEndReachedThreshold'
    | 'onStartReached'
    | 'onStartReachedThreshold'
    | 'onViewableItemsChanged'
    | 'recycleItems'
    | 'stickyHeaderIndices'
    | 'viewabilityConfig'
    | 'viewabilityConfigCallbackPairs'
  > & {
    ref?: Ref<ListRef>
    data: readonly Item[]
    renderItem: (row: RowInfo<Item>) => ReactNode
    ItemSeparatorComponent?: ComponentType<any>
    ListEmptyComponent?: ListPart
    ListFooterComponent?: ListPart
    ListFooterComponentStyle?: StyleProp<ViewStyle>
    ListHeaderComponent?: ListPart
    ListHeaderComponentStyle?: StyleProp<ViewStyle>
    columnWrapperStyle?: StyleProp<ViewStyle>
    /** On phones, a scroll view whose position can drive animations on the UI thread. */
    renderScrollComponent?: (props: ScrollViewProps) => ReactElement<ScrollViewProps>
    /** Called after each pull. Without this callback the list has no pull-to-refresh. */
    onRefresh?: () => void
    /** Whether the spinner of pull-to-refresh shows. */
    refreshing?: boolean
  }

export type VirtualList = <Item>(props: VirtualListProps<Item>) => ReactElement
