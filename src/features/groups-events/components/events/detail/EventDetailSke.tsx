import { View } from 'react-native'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { StyleSheet } from '@/design-system/theme/styles'
import { Radius, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'

const WIDTH = deviceWidth - 2 * Spacing.L
const SPEC_LINES = [0.7, 0.5, 0.6, 0.5, 0.6, 0.5, 0.6, 0.5, 0.7]

export const ContentInfoEventDetailSke = () => (
  <View style={styles.content}>
    <View style={styles.ends}>
      <Skeleton width={120} />
      <Skeleton width={120} />
    </View>
    <Skeleton width={120} />
    <Skeleton width={WIDTH} height={30} borderRadius={Radius.S} />
    {[1, 2, 3, 4].map((line) => (
      <Skeleton key={line} width={deviceWidth * 0.4} />
    ))}
  </View>
)

export const SpecEventDetailSke = () => (
  <View style={styles.spec}>
    {SPEC_LINES.map((share, line) => (
      <Skeleton key={line} width={WIDTH * share} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  content: { gap: Spacing.M, padding: Spacing.L },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  spec: { gap: 20, paddingHorizontal: Spacing.L },
})
