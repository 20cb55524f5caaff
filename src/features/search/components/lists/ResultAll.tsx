import { observer } from 'mobx-react-lite'
import { useCallback, useMemo } from 'react'
import { View } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { FlatList } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { Colors } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import { useSearchVisit } from '../../model/SearchVisit'
import { type SearchSection, SOURCE_ENTRIES, type SourceEntry, sectionsOf } from '../../model/sectionsOf'
import { useGlobalSearchFilter } from '../../queries/searchFilters'
import { useGlobalSearch } from '../../queries/useGlobalSearch'
import { foundList } from './foundList'
import { resultStyles } from './resultStyles'
import { SeeAllView } from './SeeAllView'

const PLACEHOLDERS: SearchSection[] = SOURCE_ENTRIES.filter(({ id }) => id !== 'all').map((type) => ({
  type,
  data: Array.from({ length: 6 }, () => ({})),
}))

const keyOf = ({ type }: SearchSection, place: number) => `${type.id}-${place}`
const Gap = () => <SizedBox height={10} backgroundColor={Colors.white_04} />

/** The results of all sources, a few hits from each. */
export const ResultAll = observer(function ResultAll() {
  const visit = useSearchVisit()
  const { keySearchType, textSearch } = visit
  const { bottom } = useCustomInset()
  const { originData: filter } = useGlobalSearchFilter(keySearchType)
  const found = useGlobalSearch({
    type: 'all',
    domain: useStores().userStore.selfDomain ?? '',
    textSearch,
    lang: useLanguage(),
    filter,
  })
  const sections = useMemo(() => sectionsOf(found.rows), [found.rows])
  const seeAll = useCallback(({ id }: SourceEntry) => visit.changeFilter(id), [visit])
  const renderItem = useCallback(
    ({ item }: RowInfo<SearchSection>) => (
      <SeeAllView item={item} screenType="search" onPressSeeAll={seeAll} />
    ),
    [seeAll],
  )
  const skeleton = (
    <View style={resultStyles.placeholders}>
      {PLACEHOLDERS.map((section) => (
        <SeeAllView
          key={section.type.id}
          item={section}
          isSkeleton
          screenType="search"
          onPressSeeAll={seeAll}
        />
      ))}
    </View>
  )
  const { header, list } = foundList(found, sections)
  return (
    <>
      {header}
      <FlatList
        key={found.listKey}
        {...list}
        renderItem={renderItem}
        keyExtractor={keyOf}
        ItemSeparatorComponent={Gap}
        ListSkeletonComponent={found.isWaiting ? skeleton : undefined}
        contentContainerStyle={{ paddingBottom: bottom }}
        keyboardShouldPersistTaps="handled"
        estimatedItemSize={320}
      />
    </>
  )
})
