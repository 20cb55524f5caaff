import { Fragment } from 'react'
import { View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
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

/** What a request covers, with its sum. A row that is pulled aside can be taken out. */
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
        cost={value.reduce((sum, { cost }) => sum + (cost ?? 0), 0)}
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

// From edge to edge, so that what lies behind a row comes from the side of the screen.
const rows = { marginHorizontal: -Spacing.L, marginTop: Spacing.XS }
