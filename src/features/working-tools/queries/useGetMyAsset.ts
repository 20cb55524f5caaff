import { useQuery } from '@tanstack/react-query'
import type { AssetRecord } from '../model/AssetRecord'
import { NO_ASSETS as NOT_HAD, WorkingToolServices } from '../services/WorkingToolServices'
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
  const { data, isFetching, isError, refetch } = useQuery({
    queryKey: assetQueryKeys.myAsset._ctx.search(keyword, category).queryKey,
    queryFn: async () => {
      const query = { page: 0, limit: 30, keyword, categoryType: category }
      const page = await WorkingToolServices.getMyAsset(query)
      // What was shown stays then, and nobody is told that they have nothing.
      if (page === NOT_HAD) throw new Error('The assets could not be had')
      return page
    },
    retry: false,
    enabled: enable !== false,
    refetchOnMount: isRefetchOnMount ? 'always' : true,
    // Nobody comes back to what was looked up once.
    ...(keyword && { gcTime: 0 }),
  })
  return {
    categories: data?.categories ?? NO_CATEGORIES,
    assetList: { data: data?.data ?? NO_ASSETS },
    isFetching,
    /** There is nothing to show, since nobody has answered. */
    isFailed: isError && !isFetching && !data,
    refetch,
  }
}
