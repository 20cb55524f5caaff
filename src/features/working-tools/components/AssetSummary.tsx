import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { EditOutline } from '@/design-system/icons/EditOutline'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { formatThousandSeparator } from '@/foundation/helpers/figures'
import { useLanguage } from '@/i18n/useLanguage'

type Props = { quantity: number; cost: number; onPressEdit?: () => void }

const reach = { top: 7, left: 20, bottom: 12, right: 10 }

/** The number of selected assets and their total cost. */
export function AssetSummary({ quantity, cost, onPressEdit }: Props) {
  useLanguage()
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <BaseText variant="subtitle2" fontStyle="semi-bold" multilangKey="workingTool.selectedItem" />
        <Touchable
          hitSlop={reach}
          accessibilityLabel={translate('general.edit')}
          disabled={!onPressEdit}
          onPress={onPressEdit}
        >
          <EditOutline />
        </Touchable>
      </View>
      <View style={styles.box}>
        <View style={styles.row}>
          <BaseText multilangKey="workingTool.quantity" textColor={Colors.grey_05} />
          <BaseText fontStyle="medium">{quantity}</BaseText>
        </View>
        <View style={styles.row}>
          <BaseText multilangKey="workingTool.investmentCost" textColor={Colors.grey_05} />
          <BaseText fontStyle="medium">
            {formatThousandSeparator(cost)}
            <BaseText> VND</BaseText>
          </BaseText>
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: Spacing.XS },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  box: {
    gap: Spacing.XS,
    padding: Spacing.M,
    borderWidth: 1,
    borderColor: Colors.border,
    borderRadius: Radius.S,
  },
})
