import { useFocusEffect } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { FlatList } from '@/design-system/lists/FlatList'
import { listOf } from '@/design-system/lists/listOf'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { TAB_BAR_REACH } from '@/design-system/theme/tokens'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import { queryClient } from '@/foundation/query/queryClient'
import { useRefetchOnFocus } from '@/foundation/query/useRefetchOnFocus'
import { withLocalState } from '@/foundation/state/withLocalState'
import { useInsetRootOverlay } from '@/overlays/hosts/calls'
import { AssetSearchHeader } from '../../components/AssetSearchHeader'
import { assetSkeleton } from '../../components/assetSkeleton'
import { Separator } from '../../components/Separator'
import { closeAllActions } from '../../components/swipedRows'
import type { AssetRecord } from '../../model/AssetRecord'
import { assetQueryKeys } from '../../queries/assetQueryKeys'
import { deselectFrom, useDropRequestedAssets } from '../../queries/useDropRequestedAssets'
import { useGetMyAsset } from '../../queries/useGetMyAsset'
import { AssetListHeader } from './AssetListHeader'
import { AssetRow } from './AssetRow'
import { initMyAssetState, useController } from './useController'

const renderItem = ({ item }: RowInfo<AssetRecord>) => <AssetRow asset={item} />
const keyOf = ({ id }: AssetRecord, index: number) => `${id}-${index}`
const fill = { flex: 1 }

/** The assets that the company has given to the user. */
const MyAssetScreen = observer(function MyAssetScreen() {
  const { state, resetSelectedStatus, hideActions, onSearchAsset, onUpdateProductType } = useController()
  const { textSearch, productTypeFilter } = state
  const known = useGetMyAsset(
    { keyword: textSearch, category: productTypeFilter },
    { isRefetchOnMount: true },
  )
  const { assetList, categories, pages, isKnown, isFetching, refetch } = known
  useDropRequestedAssets(known, deselectFrom(state.selectedAssets))
  const refresh = useCallback(() => void refetch(), [refetch])
  useRefetchOnFocus(assetQueryKeys.myAsset.queryKey)
  const barHeight = useInsetRootOverlay()
  // The status of an asset changes when its request is decided or cancelled.
  useEventEmitter('doneActionTask', () => {
    void queryClient.invalidateQueries({ queryKey: assetQueryKeys.myAsset.queryKey })
  })

  useFocusEffect(
    useCallback(() => {
      resetSelectedStatus()
      return () => {
        hideActions()
        closeAllActions()
      }
    }, [resetSelectedStatus, hideActions]),
  )

  return (
    <ScreenRootView testID={TestIDs.workingTools.myAsset.screen} onRefresh={refresh}>
      <AssetSearchHeader
        categories={categories}
        productType={productTypeFilter}
        onSearch={onSearchAsset}
        onProductType={onUpdateProductType}
      />
      <AssetListHeader assets={assetList.data} isKnown={isKnown} isFetching={isFetching} />
      <GestureHandlerRootView style={fill}>
        <FlatList
          {...listOf(pages)}
          renderItem={renderItem}
          keyExtractor={keyOf}
          // A recycled row would stay open with the actions of another asset.
          recycleItems={false}
          ListSkeletonComponent={assetSkeleton}
          emptyContentType={textSearch ? 'search-result' : undefined}
          emptyListMessage="general.noResultWereFound"
          ItemSeparatorComponent={Separator}
          estimatedItemSize={105}
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
          contentContainerStyle={{ paddingBottom: Math.max(barHeight, TAB_BAR_REACH) }}
        />
      </GestureHandlerRootView>
    </ScreenRootView>
  )
})

export default withLocalState(initMyAssetState, MyAssetScreen)
