import { type RouteProp, useRoute } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { goBack } from '@/foundation/navigation/navigationService'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { withLocalState } from '@/foundation/state/withLocalState'
import { useLeaveGuard } from '@/overlays/form/useLeaveGuard'
import { KeyboardTrackingView } from '@/overlays/sheets/KeyboardTrackingView'
import { AssetSearchHeader } from '../../components/AssetSearchHeader'
import { deselectFrom, useDropRequestedAssets } from '../../queries/useDropRequestedAssets'
import { useGetMyAsset } from '../../queries/useGetMyAsset'
import { askToDiscard } from '../../services/askToDiscard'
import { EditAssetList } from './EditAssetList'
import { initEditAssetState, useEditAssetController } from './useEditAssetController'

const SubmitBtn = observer(function SubmitBtn({ onDone }: { onDone: () => void }) {
  const { isCanSubmit } = useEditAssetController()
  const { bottom, keyboardExcludeInset } = useCustomInset()
  return (
    <KeyboardTrackingView excludeBottomInset={keyboardExcludeInset}>
      <View style={[styles.footer, { marginBottom: bottom }]}>
        <Button multilangLabel="general.done" disabled={!isCanSubmit} onPress={onDone} />
      </View>
    </KeyboardTrackingView>
  )
})

/** Lets the user change the assets of a request. */
const AssetEditFormScreen = observer(function AssetEditFormScreen() {
  const { params } = useRoute<RouteProp<Pick<RouteParams, 'assetEditForm'>, 'assetEditForm'>>()
  const controller = useEditAssetController()
  const { state, initSelectedAssets, isUnsaved, onSubmitChange } = controller
  const known = useGetMyAsset(
    { keyword: state.textSearch, category: state.productTypeFilter },
    // Reloads the list, because assets with a new request elsewhere cannot be selected any more.
    { isRefetchOnMount: true },
  )
  useDropRequestedAssets(known, deselectFrom(state.selectedAssets))
  const { top } = useCustomInset()

  useEffect(() => initSelectedAssets(params?.selectedAsset ?? []), [params, initSelectedAssets])
  const leaveFreely = useLeaveGuard(isUnsaved, askToDiscard)
  const finish = () => {
    onSubmitChange()
    leaveFreely()
  }

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <AssetSearchHeader
        categories={known.categories}
        productType={state.productTypeFilter}
        onSearch={controller.onSearchAsset}
        onProductType={controller.onUpdateProductType}
        onBack={goBack}
      />
      <EditAssetList pages={known.pages} isKnown={known.isKnown} />
      <SubmitBtn onDone={finish} />
    </View>
  )
})

export default withLocalState(initEditAssetState, AssetEditFormScreen)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white_01 },
  footer: { flexDirection: 'row', paddingHorizontal: Spacing.L, paddingTop: Spacing.S },
})
