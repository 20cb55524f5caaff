import { isMissing } from '@/foundation/http/isMissing'
import { queryClient } from '@/foundation/query/queryClient'
import { useRecord } from '@/foundation/query/useRecord'
import { type AssetPage, IN_USE } from '../model/AssetRecord'
import { askAsset } from '../services/WorkingToolServices'
import { assetQueryKeys } from './assetQueryKeys'

/**
 * Reloads the list if it shows an older status of the asset, for example because its request has been decided.
 * Without a status, the asset is no longer the user's.
 */
function refreshList(id: string, status?: string) {
  const { queryKey } = assetQueryKeys.myAsset
  const isOld = queryClient
    .getQueriesData<AssetPage>({ queryKey })
    .some(([, page]) => page?.data.some((asset) => asset.id === id && asset.status !== status))
  if (isOld) void queryClient.invalidateQueries({ queryKey }, { cancelRefetch: false })
}

/** One asset; idle until both of its ids are known. */
export const useQueryAssetDetail = (id: string, modelId: string) =>
  useRecord({
    queryKey: assetQueryKeys.detail(id).queryKey,
    queryFn: async () => {
      try {
        const detail = await askAsset({ modelId, id })
        refreshList(id, detail.status.toLowerCase() || IN_USE)
        return detail
      } catch (error) {
        if (isMissing(error)) refreshList(id)
        throw error
      }
    },
    enabled: Boolean(id && modelId),
    staleTime: 0, // its request can be decided at any moment
    retry: false,
  })
