import { View } from 'react-native'
import { Colors } from '@/design-system/theme/tokens'
import { type CornerPosition, cornerOpacity, cornerPath, POSITIONS } from './cornerMarks'
import { Canvas, MovingPath, type useProgress } from './drawing'

type Progress = ReturnType<typeof useProgress>
type MarkProps = { sharedProcess: Progress; sizeBox: number; strokeWidth?: number }

const CornerAnimated = ({
  position,
  sharedProcess,
  sizeBox,
  strokeWidth = 2,
}: MarkProps & { position: CornerPosition }) => (
  <MovingPath
    progress={sharedProcess}
    pose={(progress) => {
      'worklet'
      return { d: cornerPath(position, progress, sizeBox), opacity: cornerOpacity(progress) }
    }}
    stroke={Colors.white_01}
    strokeWidth={strokeWidth}
    strokeLinecap="round"
  />
)

/** Marks the area for the face with four corner brackets, which bend into a circle and fade out. */
export function BoundingBoxCorner({
  parentWidth,
  parentHeight,
  ...mark
}: MarkProps & { parentWidth: number; parentHeight: number }) {
  const { sizeBox } = mark
  const left = (parentWidth - sizeBox) / 2
  const top = (parentHeight - sizeBox) / 2
  return (
    <View pointerEvents="none" style={{ position: 'absolute', left, top }}>
      <Canvas width={sizeBox} height={sizeBox}>
        {POSITIONS.map((position) => (
          <CornerAnimated key={position} position={position} {...mark} />
        ))}
      </Canvas>
    </View>
  )
}
