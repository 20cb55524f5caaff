import { useQuery } from '@tanstack/react-query'
import { wholeList } from '@/foundation/query/usePages'
import type { AssetRecord } from '../model/AssetRecord'
import { askMyAssets } from '../services/WorkingToolServices'
import { assetQueryKeys } from './assetQueryKeys'

type Filter = {
  keyword?: string
  /** A product type. Undefined means all types. */
  category?: string
}
type Options = { enable?: boolean; isRefetchOnMount?: boolean }

const NO_ASSETS: AssetRecord[] = []
const NO_CATEGORIES: string[] = []

/** The user's 30 newest assets that match the filter. */
export function useGetMyAsset(
  { keyword = '', category }: Filter,
  { enable, isRefetchOnMount }: Options = {},
) {
  const query = useQuery({
    queryKey: assetQueryKeys.myAsset._ctx.search(keyword, category).queryKey,
    queryFn: () => askMyAssets({ page: 0, limit: 30, keyword, categoryType: category }),
    enabled: enable !== false,
    refetchOnMount: isRefetchOnMount ? 'always' : true,
    // Search results are not cached, because users rarely repeat a search.
    ...(keyword && { gcTime: 0 }),
  })
  const { data, isFetching, refetch } = query
  const assets = data?.data ?? NO_ASSETS
  return {
    categories: data?.categories ?? NO_CATEGORIES,
    assetList: { data: assets },
    /** The same assets in the format for `listOf`. */
    pages: {
      ...wholeList(query, assets),
      isWaiting: isFetching,
      isRefreshing: isFetching && assets.length > 0,
    },
    /** False until the first response. Until then there is no number to show. */
    isKnown: Boolean(data),
    answeredAt: query.dataUpdatedAt,
    isFetching,
    refetch,
  }
}
