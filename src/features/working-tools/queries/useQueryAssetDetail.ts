import { useRecord } from '@/foundation/query/useRecord'
import { askAsset } from '../services/WorkingToolServices'
import { assetQueryKeys } from './assetQueryKeys'

/** One asset; idle until both of its ids are known. */
export const useQueryAssetDetail = (id: string, modelId: string) =>
  useRecord({
    queryKey: assetQueryKeys.detail(id).queryKey,
    queryFn: () => askAsset({ modelId, id }),
    enabled: Boolean(id && modelId),
    retry: false,
  })
