import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { ScrollView, View } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { FilterTag } from '@/design-system/inputs/FilterTag'
import { responsiveHeight } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { ALL_TAG, type GlobalSearchKey, GlobalSearchKeys } from '@/foundation/constants/AppConstants'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { FilterHorizontalBar } from '@/overlays/form/FilterHorizontalBar'
import type { FilterDescriptor } from '@/overlays/sheets/filterSelection'
import { runAfterInteractions } from '@/platform/interactions'
import { useSearchVisit } from '../model/SearchVisit'
import { SOURCE_ENTRIES } from '../model/sectionsOf'
import { type FilterEntry, updateGlobalFilterLayer, useGlobalSearchFilter } from '../queries/searchFilters'

/** A filter with more options than this has a search field. */
const MANY_OPTIONS = 30

const layerFilter = (source: GlobalSearchKey, entry: FilterEntry): FilterDescriptor => ({
  title: entry.title,
  sectionHolder: entry.title,
  currentOptionList: entry.list,
  currentOption: entry.optionSelected,
  defaultOption: ALL_TAG,
  isMultiSelect: entry.isMultiSelect,
  searchEnable: entry.list.length > MANY_OPTIONS,
  onChange: (selection) => updateGlobalFilterLayer(source, selection, entry.typeFilter),
})

/** The chips that select the source, shown until the user submits a search. */
const SourceChips = observer(function SourceChips() {
  const { keySearchType, screenType, changeFilter } = useSearchVisit()
  const row = useRef<ScrollView>(null)
  const places = useRef<Partial<Record<string, number>>>({})

  const showChosen = () =>
    runAfterInteractions(() => {
      const x = (places.current[keySearchType] ?? 0) - 0.15 * deviceWidth
      row.current?.scrollTo({ x: Math.max(x, 0), animated: true })
    })
  // biome-ignore lint/correctness/useExhaustiveDependencies: also scrolls when the screen type changes
  useEffect(() => showChosen().cancel, [keySearchType, screenType])
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      {SOURCE_ENTRIES.map((source) => (
        <View
          key={source.id}
          onLayout={({ nativeEvent }) => {
            places.current[source.id] = nativeEvent.layout.x
            // On the first render, the chip's position is not known before this event.
            if (source.id === keySearchType) showChosen()
          }}
        >
          <FilterTag
            data={source}
            isChosen={source.id === keySearchType}
            onPress={() => changeFilter(source.id)}
          />
        </View>
      ))}
    </ScrollView>
  )
})

/** The filters of the search results. */
const ResultFilters = observer(function ResultFilters() {
  const { keySearchType, routeParam, changeFilter } = useSearchVisit()
  const { data: layers } = useGlobalSearchFilter(keySearchType)
  const sources: FilterDescriptor = {
    title: 'globalSearch.titleFilter',
    currentOptionList: SOURCE_ENTRIES,
    currentOption: [GlobalSearchKeys[keySearchType]],
    defaultOption: GlobalSearchKeys.all,
    onChange: ([source]) => source && changeFilter(source.id as GlobalSearchKey),
  }
  const filters = [
    ...(routeParam.ca ? [] : [sources]),
    ...layers.map((entry) => layerFilter(keySearchType, entry)),
  ]
  return filters.length > 0 ? <FilterHorizontalBar data={filters} containerStyle={styles.filters} /> : null
})

export const GlobalSearchFilterBar = observer(function GlobalSearchFilterBar() {
  const { screenType, routeParam } = useSearchVisit()
  return (
    <>
      {screenType === 'search' ? <ResultFilters /> : null}
      {screenType !== 'search' && !routeParam.ca ? <SourceChips /> : null}
      {routeParam.ca ? <SizedBox height={8} /> : null}
    </>
  )
})

const styles = StyleSheet.create({
  row: { flexGrow: 0, marginTop: responsiveHeight(8), marginBottom: Spacing.L },
  chips: { gap: 8, paddingHorizontal: Spacing.L },
  filters: { marginVertical: 0 },
})
