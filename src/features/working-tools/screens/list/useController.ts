import { observable, runInAction } from 'mobx'
import { createElement } from 'react'
import { navigate } from '@/foundation/navigation/navigationService'
import { useLocalStateContext } from '@/foundation/state/withLocalState'
import { hideRootOverlayEntry, showRootOverlayEntry } from '@/overlays/hosts/calls'
import { runAfterInteractions } from '@/platform/interactions'
import { keyboard } from '@/platform/keyboard'
import { AnimatedFloatingAssetActions } from '../../components/AnimatedFloatingAssetActions'
import type { AssetRecord } from '../../model/AssetRecord'
import { openRequest } from '../../services/openRequest'

export function initMyAssetState() {
  const state = observable({
    selectedAssets: observable.map<string, AssetRecord>([], { deep: false }),
    isShowSelecting: false,
    textSearch: '',
    productTypeFilter: undefined as string | undefined,
  })
  const { selectedAssets } = state
  let isFocused = false

  const setSelecting = (isSelecting: boolean) => {
    runInAction(() => {
      state.isShowSelecting = isSelecting
      selectedAssets.clear()
    })
    if (isSelecting) showActions()
  }

  /**
   * Shows the action bar after the animations of the rows, unless the selection mode has ended or the screen
   * has lost focus by then.
   */
  const showActions = () =>
    runAfterInteractions(() => {
      if (!state.isShowSelecting || !isFocused) return
      showRootOverlayEntry({
        component: () =>
          createElement(AnimatedFloatingAssetActions, {
            selectedAssets,
            isShown: () => state.isShowSelecting,
            onPressAction: openRequest,
          }),
      })
    })

  const changeSelection = (change: () => void) => {
    // The keyboard of the search field covers the action bar.
    keyboard.dismiss()
    runInAction(change)
  }
  const toggle = (asset: AssetRecord) =>
    changeSelection(() => {
      if (!selectedAssets.delete(asset.id)) selectedAssets.set(asset.id, asset)
    })

  const onPressOverView = (asset: AssetRecord) => {
    if (state.isShowSelecting) toggle(asset)
    else navigate('assetDetail', { id: asset.id, modelId: asset.modelId })
  }

  return {
    state,
    get selectedAssetsAmount() {
      return selectedAssets.size
    },
    onPressSelect: () => setSelecting(!state.isShowSelecting),
    onPressOverView,
    onLongPressOverview(asset: AssetRecord) {
      if (!state.isShowSelecting) setSelecting(true)
      toggle(asset)
    },
    onSelectAll: (assets: AssetRecord[], areSelected: boolean) =>
      changeSelection(() => {
        for (const asset of assets) {
          if (areSelected) selectedAssets.delete(asset.id)
          else selectedAssets.set(asset.id, asset)
        }
      }),
    onSearchAsset(text: string) {
      runInAction(() => {
        state.textSearch = text
      })
      if (selectedAssets.size > 0) setSelecting(false)
    },
    onUpdateProductType: (type: string | undefined) =>
      runInAction(() => {
        state.productTypeFilter = type
      }),
    onPressAction: openRequest,
    /** Called when the screen loses focus. */
    hideActions() {
      isFocused = false
      hideRootOverlayEntry()
    },
    /** Called when the screen gains focus. Keeps the search text. */
    resetSelectedStatus() {
      isFocused = true
      setSelecting(false)
      runInAction(() => {
        state.productTypeFilter = undefined
      })
    },
  }
}

export const useController = () => useLocalStateContext<ReturnType<typeof initMyAssetState>>()
