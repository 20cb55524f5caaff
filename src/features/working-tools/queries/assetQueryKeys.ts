import { createQueryKeys } from '@lukemorales/query-key-factory'

export const assetQueryKeys = createQueryKeys('Asset', {
  myAsset: {
    queryKey: null,
    contextQueries: { search: (keyword: string, category: unknown) => [keyword, category] },
  },
  detail: (assetId: string) => [assetId],
})
