import { observer } from 'mobx-react-lite'
import type { ReactElement, ReactNode } from 'react'
import { FlatList, type FlatListProps } from '@/design-system/lists/FlatList'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useStores } from '@/foundation/state/useStores'

type HrStore = ReturnType<typeof useStores>['hrProfileStore']

type Props<Item> = Pick<FlatListProps<Item>, 'separatorSize' | 'ListHeaderComponent'> & {
  /** Selects the list to show from the store. */
  select: (store: HrStore) => readonly Item[]
  renderItem: (row: { item: Item }) => ReactNode
  skeleton?: ReactNode
}

function RecordListView<Item>({ select, skeleton, ...rest }: Props<Item>) {
  const { hrProfileStore } = useStores()
  const { bottom } = useCustomInset()
  return (
    <FlatList<Item>
      {...rest}
      data={select(hrProfileStore)}
      isLoading={hrProfileStore.isRefreshing}
      ListSkeletonComponent={skeleton}
      keyExtractor={keyOf}
      contentContainerStyle={{ paddingBottom: bottom }}
    />
  )
}

const keyOf = (_: unknown, index: number) => String(index)

/** One tab of the HR record. */
export const RecordList = observer(RecordListView) as <Item>(props: Props<Item>) => ReactElement
