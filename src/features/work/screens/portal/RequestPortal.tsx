import { useCallback, useEffect, useState } from 'react'
import { View } from 'react-native'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { SectionWithSeeAll } from '@/design-system/layout/SectionWithSeeAll'
import { FlatList } from '@/design-system/lists/FlatList'
import { listOf } from '@/design-system/lists/listOf'
import { useTabPress } from '@/design-system/lists/useTabPress'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing, TAB_BAR_REACH } from '@/design-system/theme/tokens'
import { ALL_TAG, type FilterOption } from '@/foundation/constants/AppConstants'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { openLink } from '@/foundation/navigation/openLink'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { wholeList } from '@/foundation/query/usePages'
import { useLanguage } from '@/i18n/useLanguage'
import { FilterHorizontalBar } from '@/overlays/form/FilterHorizontalBar'
import { useQueryFormPortals } from '../../queries/useQueryFormPortals'
import type { PortalCategory, PortalFilter } from '../../services/portalRecords'
import { useClearParams } from '../useClearParams'
import { Portal, TILE_GAP } from './Portal'
import { PortalSectionSke } from './PortalSectionSke'

const skeleton = <Skeleton.List amount={4} separatorSize="small" template={<PortalSectionSke />} />

const NO_FILTERS: PortalFilter[] = []

/** The catalogue of request forms. */
export default function RequestPortal({ route }: { route: { params?: RouteParams['requestPortal'] } }) {
  const language = useLanguage()
  const spend = useClearParams()
  const [chosenId, setChosenId] = useState<number>(ALL_TAG.id)
  const query = useQueryFormPortals({ categoryId: chosenId })
  const { data, refetch } = query
  const reload = useCallback(() => void refetch(), [refetch])
  const { ref, onScroll } = useTabPress(reload)

  // Keep showing the categories while the forms of another category are loading.
  const [filters, setFilters] = useState(NO_FILTERS)
  if (data && data.filter !== filters) setFilters(data.filter)

  const wanted = route.params?.filter
  useEffect(() => {
    if (wanted === undefined || !filters.length) return
    const found = filters.find(({ id }) => String(id) === String(wanted))
    if (found) setChosenId(found.id)
    return spend({ filter: undefined })
  }, [wanted, filters, spend])

  const options: FilterOption[] = [
    ALL_TAG,
    ...filters.map(({ id, multilangContent }) => ({
      id,
      displayName: multilangContent[language]?.cateName ?? '',
    })),
  ]

  const renderItem = useCallback(
    ({ item }: RowInfo<PortalCategory>) => (
      <SectionWithSeeAll
        title={item.multilangContent[language]?.displayName ?? ''}
        showSeeAllButton={false}
        style={styles.section}
      >
        <View style={styles.tiles}>
          {item.portalList.map(({ id, icon, link, multilangContent }) => (
            <Portal
              key={id}
              name={multilangContent[language]?.displayName ?? ''}
              icon={icon}
              onPress={() => openLink(link)}
            />
          ))}
        </View>
      </SectionWithSeeAll>
    ),
    [language],
  )

  return (
    <ScreenRootView testID={TestIDs.work.myFormPortal.screen} transparentBackground onRefresh={reload}>
      <FilterHorizontalBar
        data={[
          {
            title: 'work.categories',
            sectionHolder: 'work.categories',
            currentOptionList: options,
            currentOption: [options.find(({ id }) => id === chosenId) ?? ALL_TAG],
            defaultOption: ALL_TAG,
            onChange: ([option]) => setChosenId(Number(option.id)),
          },
        ]}
      />
      <FlatList
        ref={ref}
        {...listOf(wholeList(query, data?.portalList ?? []))}
        renderItem={renderItem}
        ListSkeletonComponent={skeleton}
        separatorSize="small"
        onScroll={onScroll}
        recycleItems={false}
        contentContainerStyle={data?.portalList.length ? styles.content : undefined}
      />
    </ScreenRootView>
  )
}

const styles = StyleSheet.create({
  content: { paddingBottom: TAB_BAR_REACH },
  section: { paddingHorizontal: 16 },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: TILE_GAP,
    rowGap: Spacing.L,
    // On phones, the widths of three tiles and two gaps may add up to slightly more than the row.
    marginRight: -1,
  },
})
