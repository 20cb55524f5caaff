import { View } from 'react-native'
import { Canvas } from '@/design-system/icons/drawing/Canvas'
import type { Drawing } from '@/design-system/icons/drawing/types'
import { StyleSheet } from '@/design-system/theme/styles'
import { deviceWidth } from '@/foundation/constants/deviceSize'

// Dashes of 4 points with gaps of 4 points, as the round line caps add half a point at each end.
const dashes = `M.5 .5${'h3m5 0'.repeat(Math.ceil(deviceWidth / 8))}`
const drawing: Drawing = {
  size: [deviceWidth, 2],
  viewBox: `0 0 ${deviceWidth} 2`,
  kind: 'line',
  ink: '',
  shapes: [dashes],
}

/** A dashed line across the width of its container. */
export const DashedLine = ({ colorLine }: { colorLine: string }) => (
  <View style={styles.line}>
    <Canvas drawing={drawing} width={deviceWidth} height={2} ink={colorLine} strokeWidth={1} />
  </View>
)

const styles = StyleSheet.create({ line: { height: 2, overflow: 'hidden' } })
