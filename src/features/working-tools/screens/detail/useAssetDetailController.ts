import { observable, runInAction } from 'mobx'
import { queryClient } from '@/foundation/query/queryClient'
import { useLocalStateContext } from '@/foundation/state/withLocalState'
import { type AssetAction, type AssetDetailRecord, type AssetRecord, IN_USE } from '../../model/AssetRecord'
import { assetQueryKeys } from '../../queries/assetQueryKeys'
import { openRequest } from '../../services/openRequest'

type Pressed = { type: AssetAction; assetId: string; assetModelId: string }

/** Converts the details of an asset to the record that request forms use. */
const toRecord = (id: string, modelId: string, detail: AssetDetailRecord): AssetRecord => ({
  id,
  modelId: String(modelId),
  displayName: detail.ResourceModel,
  typeName: detail.ResourceType ?? '',
  typeID: detail.ResourceTypeID?.toString(),
  description: detail.ResourceTypeDescription,
  type: 'Asset',
  status: IN_USE,
  cost: detail.Cost,
  domain: detail.OwnerAccount,
  department: detail.Deparment,
  thumbnail: detail.thumbnails[0]?.path,
})

export function initAssetDetailState() {
  /** `currentIndex` is the index of the visible picture. */
  const state = observable({ currentIndex: 0 })
  return {
    state,
    /** Changes the index only when the previous picture is no longer visible at all. */
    onChangeIndex({ viewableItems }: { viewableItems: { index: number }[] }) {
      if (!viewableItems.length || viewableItems.some(({ index }) => index === state.currentIndex)) return
      runInAction(() => {
        state.currentIndex = viewableItems[0].index
      })
    },
    onPressAction({ type, assetId, assetModelId }: Pressed) {
      const detail = queryClient.getQueryData<AssetDetailRecord>(assetQueryKeys.detail(assetId).queryKey)
      if (detail) openRequest(type, [toRecord(assetId, assetModelId, detail)])
    },
  }
}

export const useAssetDetailController = () => useLocalStateContext<ReturnType<typeof initAssetDetailState>>()
