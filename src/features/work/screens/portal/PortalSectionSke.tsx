import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'

const tile = <Skeleton.Portal />

/** A group of forms that is still loading. */
export const PortalSectionSke = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.section, style]}>
    <Skeleton width={0.2 * deviceWidth} borderRadius={17} />
    <Skeleton.List horizontal amount={3} template={tile} containerStyle={styles.row} />
  </View>
)

const styles = StyleSheet.create({
  section: { gap: 8, padding: 16, backgroundColor: AppTheme.neutral_1 },
  row: { justifyContent: 'space-between' },
})
