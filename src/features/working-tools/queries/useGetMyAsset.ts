import { useQuery } from '@tanstack/react-query'
import { wholeList } from '@/foundation/query/usePages'
import type { AssetRecord } from '../model/AssetRecord'
import { askMyAssets } from '../services/WorkingToolServices'
import { assetQueryKeys } from './assetQueryKeys'

type Filter = {
  keyword?: string
  /** A product type; nothing means all of them. */
  category?: string
}
type Options = { enable?: boolean; isRefetchOnMount?: boolean }

const NO_ASSETS: AssetRecord[] = []
const NO_CATEGORIES: string[] = []

/** The first 30 assets of the signed-in person that fit, the newest first. */
export function useGetMyAsset(
  { keyword = '', category }: Filter,
  { enable, isRefetchOnMount }: Options = {},
) {
  const query = useQuery({
    queryKey: assetQueryKeys.myAsset._ctx.search(keyword, category).queryKey,
    queryFn: () => askMyAssets({ page: 0, limit: 30, keyword, categoryType: category }),
    enabled: enable !== false,
    refetchOnMount: isRefetchOnMount ? 'always' : true,
    // Nobody comes back to what was looked up once.
    ...(keyword && { gcTime: 0 }),
  })
  const { data, isFetching, refetch } = query
  const assets = data?.data ?? NO_ASSETS
  return {
    categories: data?.categories ?? NO_CATEGORIES,
    assetList: { data: assets },
    /** The same for `listOf`. */
    pages: {
      ...wholeList(query, assets),
      isWaiting: isFetching,
      isRefreshing: isFetching && assets.length > 0,
    },
    /** Without an answer there is nothing to count. */
    isKnown: Boolean(data),
    answeredAt: query.dataUpdatedAt,
    isFetching,
    refetch,
  }
}
