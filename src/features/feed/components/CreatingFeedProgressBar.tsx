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

/** A progress bar that does not tell how much is done. */
export function CreatingFeedProgressBar() {
  const [width, setWidth] = useState(0)
  return (
    <View style={styles.track} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <MotionView motion={slide(Math.max(0, width - LONGEST), 800)} isPaused={!width}>
        {/* Two bars, one sliding out from behind the other: animating a width needs a layout per frame. */}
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
