import { createQueryKeys } from '@/foundation/query/createQueryKeys'

export const assetQueryKeys = createQueryKeys('Asset', {
  myAsset: {
    queryKey: null,
    contextQueries: { search: (keyword: string, category?: string) => [keyword, category] },
  },
  detail: (assetId: string) => [assetId],
})
