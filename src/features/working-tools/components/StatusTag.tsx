import { type StyleProp, View, type ViewStyle } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { capitalizeFirstLetter } from '@/foundation/helpers/plainText'

/** Shows the type of the pending request for an asset. */
export const StatusTag = ({ status, style }: { status: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.tag, style]}>
    <BaseText variant="body2" fontStyle="medium" numberOfLines={1} textColor={Colors.orange_01}>
      {capitalizeFirstLetter(status)}
    </BaseText>
  </View>
)

const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: Spacing.XS,
    paddingVertical: Spacing.XXXS,
    borderRadius: Radius.XS,
    backgroundColor: Colors.orange_09,
  },
})
