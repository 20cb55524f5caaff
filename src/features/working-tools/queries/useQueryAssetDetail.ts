import { useRecord } from '@/foundation/query/useRecord'
import { WorkingToolServices } from '../services/WorkingToolServices'
import { assetQueryKeys } from './assetQueryKeys'

/** One asset; idle until both of its ids are known. */
export const useQueryAssetDetail = (id: string, modelId: string) =>
  useRecord({
    queryKey: assetQueryKeys.detail(id).queryKey,
    queryFn: async () => {
      const detail = await WorkingToolServices.getAssetDetail({ modelId, id })
      if (!detail) throw new Error('The asset could not be had')
      return detail
    },
    enabled: Boolean(id && modelId),
    retry: false,
  })
