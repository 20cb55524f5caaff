import { useState } from 'react'
import { View } from 'react-native'
import { interpolate } from 'react-native-reanimated'
import { PercentChip } from './PercentChip'
import { pointAt } from './pieGeometry'

const REACH = 18

type Props = {
  percent: number
  /** The angle of the label on the ring, in degrees. */
  angle: number
  cx: number
  r: number
}

/** The percentage label of one section, next to its arc. */
export function PieLabelSection({ percent, angle, cx, r }: Props) {
  const [{ width: w, height: h }, setSize] = useState({ width: 0, height: 0 })
  const middle = pointAt(angle, r, cx)
  const dx = interpolate(
    angle,
    [0, 45, 90, 180, 270, 315, 360],
    [w / 2, w / 2, -REACH / 2, -w - REACH / 2, -w - REACH, REACH, REACH / 2],
  )
  const dy = interpolate(
    angle,
    [0, 45, 90, 135, 180, 270, 315, 360],
    [-h / 2, 0, REACH, (h + REACH) / 2, h / 2, -h - REACH, -h - REACH, 0],
  )
  return (
    <View
      style={{
        position: 'absolute',
        transform: [{ translateX: middle.x + dx }, { translateY: middle.y + dy }],
      }}
    >
      <PercentChip percent={percent} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)} />
    </View>
  )
}
