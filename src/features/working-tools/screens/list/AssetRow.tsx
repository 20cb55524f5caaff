import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import { StyleSheet } from '@/design-system/theme/styles'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { navigate } from '@/foundation/navigation/navigationService'
import { AssetOverview } from '../../components/AssetOverview'
import { OverViewRightAction } from '../../components/OverViewRightAction'
import { Swipeable } from '../../components/Swipeable'
import { closeAllActions } from '../../components/swipedRows'
import { ASSET_ACTIONS, type AssetRecord, isInUse } from '../../model/AssetRecord'
import { useController } from './useController'

const nothing = () => {}
const { components } = TestIDs.workingTools

/** A row of the asset list. A press opens the asset, and a swipe shows its actions. */
export const AssetRow = observer(function AssetRow({ asset }: { asset: AssetRecord }) {
  const { state, onPressOverView, onLongPressOverview, onPressAction } = useController()
  const { isShowSelecting } = state
  const isFree = isInUse(asset)

  const press = () => {
    closeAllActions()
    if (!isShowSelecting || isFree) onPressOverView(asset)
  }
  const hold = () => {
    closeAllActions()
    onLongPressOverview(asset)
  }
  const actions = (progress: SharedValue<number>) =>
    isFree ? (
      <View testID={components.assetRightInuseActions} style={styles.actions}>
        {ASSET_ACTIONS.map((action) => (
          <OverViewRightAction
            key={action}
            action={action}
            progress={progress}
            onSelectAction={() => {
              closeAllActions()
              onPressAction(action, [asset])
            }}
          />
        ))}
      </View>
    ) : (
      <OverViewRightAction
        action="view-request"
        requestId={asset.requestId}
        actionWidth={deviceWidth * 0.35}
        progress={progress}
        onSelectAction={() => {
          if (asset.requestId) navigate('requestDetail', { id: asset.requestId })
          else closeAllActions()
        }}
      />
    )

  return (
    <View accessibilityLabel={asset.status} testID={components.assetOverview}>
      <Swipeable
        swipeable={!isShowSelecting}
        renderRightActions={actions}
        onPress={isShowSelecting ? undefined : press}
        // Without a handler, a long press would count as a press.
        onLongPress={isFree ? hold : nothing}
      >
        <AssetOverview
          data={asset}
          isSelecting={isShowSelecting}
          isSelected={state.selectedAssets.has(asset.id)}
          onCheckBoxPressed={press}
        />
      </Swipeable>
    </View>
  )
})

const styles = StyleSheet.create({ actions: { flexDirection: 'row' } })
