import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CheckBox } from '@/design-system/inputs/CheckBox'
import { FlatList } from '@/design-system/lists/FlatList'
import { listOf } from '@/design-system/lists/listOf'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { Pages } from '@/foundation/query/usePages'
import { useLanguage } from '@/i18n/useLanguage'
import { AssetOverview, inLineWithBoxes } from '../../components/AssetOverview'
import { assetSkeleton } from '../../components/assetSkeleton'
import { Separator } from '../../components/Separator'
import { type AssetRecord, isInUse } from '../../model/AssetRecord'
import { useEditAssetController } from './useEditAssetController'

type Props = { pages: Pages<AssetRecord>; isKnown: boolean }

const PickerRow = observer(function PickerRow({ asset }: { asset: AssetRecord }) {
  const { state, onPressOverView } = useEditAssetController()
  return (
    <Touchable accessibilityRole="none" onPress={() => onPressOverView(asset)}>
      <AssetOverview
        isSelecting
        data={asset}
        isSelected={state.selectedAssets.has(asset.id)}
        onCheckBoxPressed={onPressOverView}
      />
    </Touchable>
  )
})

/** Selects all listed assets. The number also counts selected assets that are not in the list. */
const SelectAllRow = observer(function SelectAllRow({ assets }: { assets: readonly AssetRecord[] }) {
  useLanguage()
  const { selectedAssetsAmount: selected, onSelectAll } = useEditAssetController()
  const total = assets.filter(isInUse).length
  return (
    <CheckBox
      isSelected={total > 0 && selected === total}
      label={translate('workingTool.myAsset.selectedItem', {
        total,
        current: selected <= total ? selected : 0,
      })}
      onPress={() => onSelectAll(assets)}
    />
  )
})

const renderItem = ({ item }: RowInfo<AssetRecord>) => <PickerRow asset={item} />

/** The assets to choose from. */
export const EditAssetList = ({ pages, isKnown }: Props) => (
  <>
    <View style={styles.all}>
      <View style={inLineWithBoxes}>{isKnown ? <SelectAllRow assets={pages.rows} /> : null}</View>
    </View>
    <FlatList
      {...listOf(pages)}
      renderItem={renderItem}
      ListSkeletonComponent={assetSkeleton}
      ItemSeparatorComponent={Separator}
      estimatedItemSize={105}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
    />
  </>
)

const styles = StyleSheet.create({
  all: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: Spacing.L,
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.separator,
  },
  list: { flex: 1 },
})
