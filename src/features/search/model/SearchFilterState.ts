/*
 * Describes the filters of a source and builds their initial state. Every layer starts without
 * options or a selection; only its visibility and choice mode come from the source's rules.
 */
import type { FilterOption } from '@/foundation/constants/AppConstants'
import { FILTER_LAYERS, type FilterLayer, GlobalSearchHelper } from './filterRules'

export type SearchFilterLayer = {
  /** Without the option for all. */
  list: FilterOption[]
  isShow: boolean
  isMultiSelect: boolean
  /** Empty means no restriction. */
  optionSelected: FilterOption[]
}

/** The filters of one source, by layer. */
export type SearchFilterState = Record<FilterLayer, SearchFilterLayer>

/**
 * Calls `layerOf` once for each layer, so the result has every key that the cast promises.
 */
export const mapLayers = <Value>(layerOf: (layer: FilterLayer) => Value) =>
  Object.fromEntries(FILTER_LAYERS.map((layer) => [layer, layerOf(layer)])) as Record<FilterLayer, Value>

export const createFilterState = (source: string): SearchFilterState =>
  mapLayers((layer) => ({
    list: [],
    isShow: GlobalSearchHelper.isShowFilter(source, layer),
    isMultiSelect: GlobalSearchHelper.isUseMultiSelect(source, layer),
    optionSelected: [],
  }))
