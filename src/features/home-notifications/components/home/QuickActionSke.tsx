import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Radius } from '@/design-system/theme/tokens'
import { deviceHeight, deviceWidth } from '@/foundation/constants/deviceSize'

/** Placeholder for a shortcut while the shortcuts load. */
export const QuickActionSke = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.tile, style]}>
    <Skeleton.Portal />
  </View>
)

const styles = StyleSheet.create({
  tile: {
    width: 0.28 * deviceWidth,
    height: 0.12 * deviceHeight,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: AppTheme.neutral_4,
    borderRadius: Radius.M,
  },
})
