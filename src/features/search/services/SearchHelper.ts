import { readEach } from '@/foundation/helpers/readEach'
import { crashReporter } from '@/platform/crash'
import type { SearchAnswer, ServerHit } from '../api/serverRecords'
import { FILTER_LAYERS, getKeyFilter } from '../model/filterRules'
import type { FilterLists, Hit } from '../model/hits'
import * as formats from './hitFormats'
import { sourceOf } from './searchSources'

/** Converts a hit. Malformed hits are skipped and reported to the crash reporter. */
function readHit(hit: ServerHit | null, wanted?: string): Hit[] {
  const found = hit?._source
  if (!found?.datadetail) return []
  const { source } = found
  if (wanted && source && source !== wanted) return []
  try {
    const detail = { ...JSON.parse(found.datadetail), source }
    const format = sourceOf(wanted ?? source)?.format
    return [format ? format(detail, found) : detail]
  } catch (error) {
    crashReporter.recordError(error as Error)
    return []
  }
}

/** Converts responses of the search service to the app's records. */
export const SearchHelper = {
  ...formats,

  formatDataElasticSearch(answer?: SearchAnswer | null, source?: string) {
    const hits = Array.isArray(answer?.Result) ? answer.Result : []
    const wanted = source === 'all' ? undefined : source
    return { data: { ...answer, list: hits.flatMap((hit) => readHit(hit, wanted)) }, error: null }
  },

  /** The options of each layer, in the server's order. */
  formatFilterElasticSearch(source: string, aggregations: SearchAnswer['Aggs']): FilterLists {
    const optionsOf = (key?: string) => {
      if (source === 'all') return []
      if (!aggregations) throw new Error('The answer names no filters')
      const buckets = (key && aggregations[`group_by_${key}`]?.buckets) || []
      return readEach(buckets, ({ key: value }) => ({ id: value, displayName: value }))
    }
    return Object.fromEntries(
      FILTER_LAYERS.map((layer) => [layer, optionsOf(getKeyFilter(source, layer))]),
    ) as FilterLists
  },
}
