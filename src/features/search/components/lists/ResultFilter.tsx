/*
 * Shows the results of the selected source as one list that loads further pages near its end. The
 * search visit supplies the source, text and group, and the cached filter state of that source
 * joins them in the query. `foundList` then turns the query's state into a header and list props,
 * which are spread into the `FlatList`. While the text is empty, no query runs and a search hint
 * takes the place of the list.
 */
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { ListEmptyView } from '@/design-system/feedback/ListEmptyView'
import { FlatList } from '@/design-system/lists/FlatList'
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
import { viewOf } from '../hitViews'
import { HitItem } from '../items/HitItem'
import { foundList } from './foundList'
import { GLSSeparatorItem, Hairline } from './GLSSeparatorItem'
import { GLSSkeletonItem } from './GLSSkeletonItem'
import { resultStyles } from './resultStyles'

const TWENTY = Array.from({ length: 20 }, (_, place) => place)

/**
 * Reads the source from the visit itself, so the list can get one fixed component. A function
 * created during render would be a new component type each time and remount the separators.
 */
const Separator = observer(function Separator() {
  const { keySearchType } = useSearchVisit()
  return <GLSSeparatorItem screenType="search" type={keySearchType} tabType={keySearchType} />
})

/**
 * An unknown source has no view, so it falls through to the hairline.
 */
const Placeholders = ({ source }: { source: string }) => (
  <>
    {mapComponents(
      TWENTY,
      (place) => (
        <GLSSkeletonItem key={place} type={source} screenType="search" />
      ),
      (place) =>
        viewOf(source)?.between === 'band' ? (
          <SizedBox key={`line ${place}`} height={10} backgroundColor={Colors.white_04} />
        ) : (
          <Hairline key={`line ${place}`} />
        ),
    )}
  </>
)

/** All results of one source, page by page. */
export const ResultFilter = observer(function ResultFilter() {
  const { keySearchType, textSearch, routeParam } = useSearchVisit()
  const { bottom } = useCustomInset()
  // `originData` is the raw state by layer, without the option for all that `data` adds for
  // display.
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
  // The place keeps keys distinct when a hit has no id or occurs twice: id 7 of HR at place 2
  // gives "HR-7-2".
  const keyOf = useCallback(
    (hit: Hit, place: number) => `${identityOf(hit, keySearchType)}-${place}`,
    [keySearchType],
  )
  // Stays below the hooks, which must run in the same order on every render.
  if (!textSearch) return <ListEmptyView.Search />
  const { header, list } = foundList(found, found.rows)
  return (
    <>
      {header}
      <FlatList
        // Remounts the list for each new search, so that it starts at the top.
        key={found.listKey}
        {...list}
        renderItem={renderItem}
        ItemSeparatorComponent={Separator}
        ListSkeletonComponent={<Placeholders source={keySearchType} />}
        estimatedItemSize={viewOf(keySearchType)?.height}
        keyExtractor={keyOf}
        onEndReachedThreshold={0.4}
        style={resultStyles.list}
        contentContainerStyle={{ paddingBottom: bottom }}
        keyboardShouldPersistTaps="handled"
      />
    </>
  )
})
