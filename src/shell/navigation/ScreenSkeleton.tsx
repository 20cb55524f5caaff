import { View } from 'react-native'
import { BaseSkeleton } from '@/design-system/feedback/BaseSkeleton'
import { MotionView } from '@/design-system/feedback/MotionView'
import { fadeIn } from '@/design-system/feedback/motion'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'

// The delay avoids a flash of grey blocks if the code loads quickly.
const motion = { ...fadeIn(200), delay: 250 }
const width = deviceWidth - 2 * Spacing.L
const blocks = [160, 88, 88, 88]

/** The placeholder for a screen whose code is loading. */
export const ScreenSkeleton = () => (
  <View style={styles.screen} testID="screen-skeleton">
    <MotionView motion={motion} style={styles.blocks}>
      {blocks.map((height, index) => (
        <BaseSkeleton key={index} width={width} height={height} borderRadius={Radius.M} />
      ))}
    </MotionView>
  </View>
)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white_01 },
  blocks: { padding: Spacing.L, gap: Spacing.M },
})
