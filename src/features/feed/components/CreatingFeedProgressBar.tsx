import { useState } from 'react'
import { View } from 'react-native'
import { MotionView } from '@/design-system/feedback/MotionView'
import type { Motion } from '@/design-system/feedback/motion'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'

const SHORTEST = 0.18 * deviceWidth
const LONGEST = 0.2 * deviceWidth

const slide = (x: number, duration: number): Motion => ({
  from: { x: 0 },
  to: { x },
  duration,
  repeat: 'to-and-fro',
})
const stretch = slide(LONGEST - SHORTEST, 600)

/** Says that work goes on, without telling how far it is. */
export function CreatingFeedProgressBar() {
  const [width, setWidth] = useState(0)
  return (
    <View style={styles.track} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <MotionView motion={slide(Math.max(0, width - LONGEST), 800)} isPaused={!width}>
        {/* Two bars of which one moves out from behind the other: a width cannot change without a new layout. */}
        <View style={styles.indicator} />
        <MotionView motion={stretch} style={styles.second}>
          <View style={styles.indicator} />
        </MotionView>
      </MotionView>
    </View>
  )
}

const styles = StyleSheet.create({
  track: { height: 4, borderRadius: Radius.S, backgroundColor: Colors.grey_10, overflow: 'hidden' },
  indicator: { width: SHORTEST, height: 4, borderRadius: Radius.S, backgroundColor: Colors.primary },
  second: { position: 'absolute', top: 0, left: 0 },
})
