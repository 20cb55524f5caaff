import { useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { ALL_TAG, type FilterOption, type GlobalSearchKey } from '@/foundation/constants/AppConstants'
import { globalSearchQueryKeys } from '@/foundation/query/keys/globalSearchQueryKeys'
import { queryClient } from '@/foundation/query/queryClient'
import { FILTER_LAYERS, type FilterLayer, GlobalSearchHelper } from '../model/filterRules'
import type { FilterLists } from '../model/hits'
import { createFilterState, mapLayers, type SearchFilterState } from '../model/SearchFilterState'

/** One filter layer as the filter bar shows it. */
export type FilterEntry = {
  title: string
  optionSelected: FilterOption[]
  list: FilterOption[]
  typeFilter: FilterLayer
  isMultiSelect: boolean
}

const keyOf = (source: GlobalSearchKey) => globalSearchQueryKeys.sourceType(source)._ctx.filterData.queryKey

const change = (source: GlobalSearchKey, update: (state: SearchFilterState) => SearchFilterState) =>
  void queryClient.setQueryData<SearchFilterState>(keyOf(source), (state) => state && update(state))

const isChosen = ({ optionSelected }: { optionSelected: FilterOption[] }) => optionSelected.length > 0

/** Stores a selection and clears those of the layers below, which were made for other results. */
export const updateGlobalFilterLayer = (
  source: GlobalSearchKey,
  selection: FilterOption[],
  layer: FilterLayer,
) =>
  change(source, (state) =>
    mapLayers((each) => {
      const place = FILTER_LAYERS.indexOf(each) - FILTER_LAYERS.indexOf(layer)
      if (place < 0) return state[each]
      const optionSelected = place > 0 ? [] : selection.filter(({ id }) => id !== ALL_TAG.id)
      return { ...state[each], optionSelected }
    }),
  )

export const cleanGlobalSearchFilter = (source: GlobalSearchKey) =>
  change(source, (state) => mapLayers((layer) => ({ ...state[layer], optionSelected: [] })))

/**
 * Takes the options from new results. A layer with a selection and the layer above it keep their options,
 * because the selection has narrowed the results.
 */
export const updateDataFilter = (source: GlobalSearchKey, lists: FilterLists) =>
  change(source, (state) =>
    mapLayers((layer) => {
      const below = FILTER_LAYERS[FILTER_LAYERS.indexOf(layer) + 1]
      const isHeld = isChosen(state[layer]) || (below && isChosen(state[below]))
      return isHeld ? state[layer] : { ...state[layer], list: lists[layer] }
    }),
  )

function entriesOf(source: GlobalSearchKey, state?: SearchFilterState): FilterEntry[] {
  if (source === 'all' || !state) return []
  return FILTER_LAYERS.filter((layer) => state[layer].isShow && state[layer].list.length > 0).map(
    (layer) => ({
      title: GlobalSearchHelper.getPlaceHolderFilter(source, layer) ?? '',
      optionSelected: isChosen(state[layer]) ? state[layer].optionSelected : [ALL_TAG],
      list: [ALL_TAG, ...state[layer].list],
      typeFilter: layer,
      isMultiSelect: state[layer].isMultiSelect,
    }),
  )
}

/** The filters of a source, with the selected options. */
export function useGlobalSearchFilter(source: GlobalSearchKey) {
  const query = useQuery({
    queryKey: keyOf(source),
    queryFn: () => createFilterState(source),
    initialData: () => createFilterState(source),
    // This state exists only in the cache, so a refetch would reset it.
    staleTime: Number.POSITIVE_INFINITY,
  })
  const { data: originData } = query
  const data = useMemo(() => entriesOf(source, originData), [source, originData])
  return { ...query, data, originData }
}
