import { observable, runInAction } from 'mobx'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { useLocalStateContext } from '@/foundation/state/withLocalState'
import { type AssetRecord, isInUse } from '../../model/AssetRecord'

export function initEditAssetState() {
  const state = observable({
    selectedAssets: observable.map<string, AssetRecord>([], { deep: false }),
    textSearch: '',
    productTypeFilter: undefined as string | undefined,
    /** True until the user has selected or deselected a row. */
    isInitialMode: true,
  })
  const { selectedAssets } = state
  return {
    state,
    get isCanSubmit() {
      return selectedAssets.size > 0
    },
    get selectedAssetsAmount() {
      return selectedAssets.size
    },
    initSelectedAssets: (assets: AssetRecord[]) =>
      runInAction(() => {
        for (const asset of assets) selectedAssets.set(asset.id, asset)
      }),
    onSearchAsset: (text: string) =>
      runInAction(() => {
        state.textSearch = text
      }),
    onUpdateProductType: (type: string | undefined) =>
      runInAction(() => {
        state.productTypeFilter = type
      }),
    onPressOverView(asset: AssetRecord) {
      if (!isInUse(asset)) return
      runInAction(() => {
        if (!selectedAssets.delete(asset.id)) selectedAssets.set(asset.id, asset)
        state.isInitialMode = false
      })
    },
    onSelectAll: (shown: readonly AssetRecord[]) =>
      runInAction(() => {
        const inUse = shown.filter(isInUse)
        const areAllSelected = selectedAssets.size > 0 && selectedAssets.size === inUse.length
        for (const asset of inUse) {
          if (areAllSelected) selectedAssets.delete(asset.id)
          else if (!selectedAssets.has(asset.id)) selectedAssets.set(asset.id, asset)
        }
      }),
    /** Whether the user has changed the selection. An empty selection does not count. */
    isUnsaved: () => !state.isInitialMode && selectedAssets.size > 0,
    onSubmitChange: () =>
      MyEventEmitter.emit('assetEditFormChanged', { assets: [...selectedAssets.values()] }),
  }
}

export const useEditAssetController = () => useLocalStateContext<ReturnType<typeof initEditAssetState>>()
