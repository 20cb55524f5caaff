import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { ErrorView } from '@/design-system/feedback/ErrorView'
import { ListEmptyView } from '@/design-system/feedback/ListEmptyView'
import { FlatList } from '@/design-system/lists/FlatList'
import { listOf } from '@/design-system/lists/listOf'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { Colors } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import { mapComponents } from '@/overlays/media/mapComponents'
import type { Hit } from '../../model/hits'
import { identityOf } from '../../model/identityOf'
import { useSearchVisit } from '../../model/SearchVisit'
import { useGlobalSearchFilter } from '../../queries/searchFilters'
import { useGlobalSearch } from '../../queries/useGlobalSearch'
import { HitItem } from '../items/HitItem'
import { GLSSeparatorItem, Hairline } from './GLSSeparatorItem'
import { GLSSkeletonItem } from './GLSSkeletonItem'
import { ListHeaderResult } from './ListHeaderResult'
import { resultStyles } from './resultStyles'

const keyOf = (hit: Hit, place: number) => `${identityOf(hit)}-${place}`

const HEIGHTS: Record<string, number | undefined> = { GROUPS: 520, myTask: 420, myForm: 420, event: 137 }
const CARDS = ['GROUPS', 'myTask', 'myForm']
const TWENTY = Array.from({ length: 20 }, (_, place) => place)

const Separator = observer(function Separator() {
  const { keySearchType } = useSearchVisit()
  return <GLSSeparatorItem screenType="search" type={keySearchType} tabType={keySearchType} />
})

const Placeholders = ({ source }: { source: string }) => (
  <>
    {mapComponents(
      TWENTY,
      (place) => (
        <GLSSkeletonItem key={place} type={source} screenType="search" />
      ),
      (place) =>
        CARDS.includes(source) ? (
          <SizedBox key={`line ${place}`} height={10} backgroundColor={Colors.white_04} />
        ) : (
          <Hairline key={`line ${place}`} />
        ),
    )}
  </>
)

/** All that one source has found, page after page. */
export const ResultFilter = observer(function ResultFilter() {
  const { keySearchType, textSearch, routeParam } = useSearchVisit()
  const { bottom } = useCustomInset()
  const { originData: filter } = useGlobalSearchFilter(keySearchType)
  const found = useGlobalSearch(
    {
      type: keySearchType,
      domain: useStores().userStore.selfDomain ?? '',
      textSearch,
      lang: useLanguage(),
      filter,
      ca: routeParam.ca,
    },
    { enabled: textSearch !== '' },
  )
  const renderItem = useCallback(
    ({ item }: RowInfo<Hit>) => <HitItem source={keySearchType} data={item} screenType="search" />,
    [keySearchType],
  )
  if (!textSearch) return <ListEmptyView.Search />
  const list = listOf(found)
  return (
    <>
      {found.isFailed && !found.rows.length ? null : (
        <ListHeaderResult total={found.data?.pages[0]?.total ?? 0} />
      )}
      <FlatList
        // Other results begin at their top.
        key={found.listKey}
        {...list}
        renderItem={renderItem}
        ItemSeparatorComponent={Separator}
        ListSkeletonComponent={<Placeholders source={keySearchType} />}
        estimatedItemSize={HEIGHTS[keySearchType] ?? 88}
        keyExtractor={keyOf}
        ListEmptyComponent={
          list.ListEmptyComponent ??
          (found.isWaiting ? undefined : <ErrorView.Empty desc="general.noResultWereFound" />)
        }
        listEndIndicatorVisible={false}
        onEndReachedThreshold={0.4}
        style={resultStyles.list}
        contentContainerStyle={{ paddingBottom: bottom }}
        keyboardShouldPersistTaps="handled"
      />
    </>
  )
})
