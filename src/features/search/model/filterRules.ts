import { sourceOf } from '../services/searchSources'

export const FILTER_LAYERS = ['first', 'second', 'third'] as const
export type FilterLayer = (typeof FILTER_LAYERS)[number]

const layerOf = (source: string, layer: string) => sourceOf(source)?.filters[layer as FilterLayer]

/** The server's name for a filter layer of a source. */
export const getKeyFilter = (source: string, layer: string) => layerOf(source, layer)?.key

/** The filters that each source has. */
export const GlobalSearchHelper = {
  getKeyFilter,
  getPlaceHolderFilter: (source: string, layer: FilterLayer) => layerOf(source, layer)?.title,
  isShowFilter: (source: string, layer: FilterLayer) => Boolean(layerOf(source, layer)?.title),
  isUseMultiSelect: (source: string, _layer?: FilterLayer) =>
    source !== 'all' && !sourceOf(source)?.isSingleChoice,
}
