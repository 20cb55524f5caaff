import { View } from 'react-native'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { MotionView } from './MotionView'

export type DotsLoadingProps = {
  /** Diameter of a dot. */
  size?: number
  /** Milliseconds that a dot takes to grow, and again to shrink. */
  duration?: number
  spacing?: number
  /** A new value restarts the animation. */
  distanceAnim?: number
}

const DELAYS = [0, 200, 400, 600]

/** Four dots that grow and shrink one after another. */
export const DotsLoading = ({
  size = 20,
  duration = 800,
  spacing = Spacing.M,
  distanceAnim = size,
}: DotsLoadingProps) => {
  const { primary } = useTheme()
  return (
    <View style={styles.container}>
      <View key={distanceAnim} style={[styles.row, { gap: spacing }]}>
        {DELAYS.map((delay) => (
          <MotionView
            key={delay}
            motion={{ from: { scale: 0 }, to: { scale: 1 }, duration, delay, repeat: 'to-and-fro' }}
            style={{ backgroundColor: primary, width: size, height: size, borderRadius: size / 2 }}
          />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  container: { justifyContent: 'flex-end' },
  row: { flexDirection: 'row' },
})
