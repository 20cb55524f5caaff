import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'

const reach = { top: 12, bottom: 12, left: 20, right: 10 }

/** The header above the first items of a request, with a link to the screen that shows all of them. */
export const ItemListHeader = ({ lineWidth, onSeeAll }: { lineWidth: number; onSeeAll: () => void }) => (
  <View style={[styles.row, { borderTopWidth: lineWidth }]}>
    <BaseText textColor={Colors.grey_05} multilangKey="work.itemList" />
    <Touchable hitSlop={reach} onPress={onSeeAll}>
      <BaseText textColor={Colors.grey_05} multilangKey="work.seeAll" />
    </Touchable>
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: Spacing.L - Spacing.S,
    paddingTop: Spacing.L,
    borderTopColor: Colors.grey_10,
  },
})
