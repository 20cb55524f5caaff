import { type StyleProp, View, type ViewStyle } from 'react-native'
import { OrvexDefaultIcon } from '@/design-system/icons/OrvexDefaultIcon'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'

type Props = { style?: StyleProp<ViewStyle>; widthIcon?: number; heightIcon?: number }

/** Shown instead of a missing picture. */
export const ImagePlaceholder = ({ style, widthIcon = 49, heightIcon = 24 }: Props) => (
  <View style={[styles.box, style]}>
    <OrvexDefaultIcon width={widthIcon} height={heightIcon} />
  </View>
)

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.grey_01 },
})
