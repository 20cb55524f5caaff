import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { CheckBox } from '@/design-system/inputs/CheckBox'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useLanguage } from '@/i18n/useLanguage'
import { inLineWithBoxes } from '../../components/AssetOverview'
import { closeAllActions } from '../../components/swipedRows'
import { type AssetRecord, isInUse } from '../../model/AssetRecord'
import { useController } from './useController'

/** Shows the number of assets, or how many of them are selected. */
export const AssetListHeader = observer(function AssetListHeader(props: {
  assets: AssetRecord[]
  isKnown: boolean
  isFetching: boolean
}) {
  useLanguage()
  const { assets, isKnown, isFetching } = props
  const { state, selectedAssetsAmount, onSelectAll, onPressSelect } = useController()
  const inUse = assets.filter(isInUse)
  const areAllSelected = inUse.length > 0 && inUse.every(({ id }) => state.selectedAssets.has(id))
  const isIdle = isFetching || assets.length === 0
  return (
    <View style={[styles.row, assets.length > 0 && styles.line]}>
      <View style={[styles.count, isIdle && styles.idle, state.isShowSelecting && inLineWithBoxes]}>
        {state.isShowSelecting ? (
          <CheckBox
            isSelected={areAllSelected}
            label={translate('workingTool.myAsset.selectedItem', {
              current: selectedAssetsAmount,
              total: inUse.length,
            })}
            onPress={() => onSelectAll(inUse, areAllSelected)}
          />
        ) : isKnown ? (
          <BaseText
            variant="subtitle2"
            multilangKey="workingTool.myAsset.totalItem"
            multilangOptions={{ count: assets.length }}
          />
        ) : null}
      </View>
      <Button.Text
        multilangLabel={state.isShowSelecting ? 'general.cancel' : 'general.select'}
        disabled={inUse.length === 0}
        onPress={() => {
          closeAllActions()
          onPressSelect()
        }}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: Spacing.L,
    backgroundColor: Colors.white_01,
  },
  line: { borderBottomWidth: 0.5, borderBottomColor: Colors.separator },
  count: { flex: 1 },
  idle: { pointerEvents: 'none' },
})
