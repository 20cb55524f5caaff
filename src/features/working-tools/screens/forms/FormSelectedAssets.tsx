import { Fragment } from 'react'
import { View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { inHundredths } from '@/foundation/helpers/figures'
import { showActionSheet, showSnackBar } from '@/overlays/hosts/calls'
import { AssetOverview } from '../../components/AssetOverview'
import { AssetSummary } from '../../components/AssetSummary'
import { OverViewRightAction } from '../../components/OverViewRightAction'
import { Separator } from '../../components/Separator'
import { Swipeable } from '../../components/Swipeable'
import { closeAllActions } from '../../components/swipedRows'
import type { AssetRecord } from '../../model/AssetRecord'

type Props = {
  value: AssetRecord[]
  onChange: (assets: AssetRecord[]) => void
  onPressEdit: () => void
}

/** The assets of a request with their total cost. Each row has a swipe action to remove the asset. */
export function FormSelectedAssets({ value, onChange, onPressEdit }: Props) {
  const remove = (asset: AssetRecord) => {
    closeAllActions()
    if (value.length === 1) showSnackBar({ txMessage: 'workingTool.atLeastOneAsset' })
    else onChange(value.filter((each) => each !== asset))
  }
  const ask = (asset: AssetRecord) =>
    showActionSheet({
      txMessage: 'workingTool.deleteAssetConfirm',
      txLabelConfirm: 'general.yes',
      onConfirm: () => remove(asset),
    })
  return (
    <View>
      <AssetSummary
        quantity={value.length}
        cost={inHundredths(value.reduce((sum, { cost }) => sum + (cost ?? 0), 0))}
        onPressEdit={onPressEdit}
      />
      <GestureHandlerRootView style={rows}>
        {value.map((asset, index) => (
          <Fragment key={asset.id}>
            {index ? <Separator /> : null}
            <Swipeable
              renderRightActions={(progress) => (
                <OverViewRightAction
                  action="delete"
                  actionWidth={deviceWidth * 0.3}
                  progress={progress}
                  onSelectAction={() => ask(asset)}
                />
              )}
            >
              <AssetOverview data={asset} />
            </Swipeable>
          </Fragment>
        ))}
      </GestureHandlerRootView>
    </View>
  )
}

// The rows have the full width of the screen, so that the swipe actions slide in from its edge.
const rows = { marginHorizontal: -Spacing.L, marginTop: Spacing.XS }
