import { View } from 'react-native'
import { MotionView } from '@/design-system/feedback/MotionView'
import { useTheme } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { Canvas, MovingPath, Path, type useProgress } from './drawing'
import {
  FACE_BOUNDING_CORNER_DURATION,
  FACE_BOUNDING_SIZE,
  FRAME_CONTAINER_HEIGHT as HEIGHT,
  R_OUT_FACE_BOUNDING_CORNER as RADIUS,
  FRAME_CONTAINER_WIDTH as WIDTH,
} from './frameConstants'

/** Enlarges the mask until its opening lies outside the frame, so that the whole preview is visible. */
const OPEN_SCALE = HEIGHT / FACE_BOUNDING_SIZE
const ARC_LENGTH = 2 * Math.PI * RADIUS
const RING_WIDTH = 5

const half = (end: number) => `A${RADIUS} ${RADIUS} 0 0 1 ${WIDTH / 2} ${end}`
const top = HEIGHT / 2 - RADIUS
/** Begins at the top and runs clockwise. */
const circle = `M${WIDTH / 2} ${top}${half(HEIGHT / 2 + RADIUS)}${half(top)}`

const closing = {
  from: { scale: OPEN_SCALE },
  to: { scale: 1 },
  duration: FACE_BOUNDING_CORNER_DURATION,
}

type Props = { isClosed: boolean; progressBar: ReturnType<typeof useProgress> }

/** A white mask with a round opening for the face and a progress ring around the opening. */
export function FaceMask({ isClosed, progressBar }: Props) {
  const { primary } = useTheme()
  const drawing = (
    <Canvas width={WIDTH} height={HEIGHT}>
      <Path d={`M0 0H${WIDTH}V${HEIGHT}H0Z${circle}`} fill={Colors.white_01} fillRule="evenodd" />
      <Path d={circle} stroke={Colors.border} strokeWidth={RING_WIDTH} />
      <MovingPath
        progress={progressBar}
        pose={(progress) => {
          'worklet'
          return {
            strokeDashoffset: ARC_LENGTH * (1 - progress),
            strokeOpacity: Math.min(1, progress * 100),
          }
        }}
        d={circle}
        stroke={primary}
        strokeWidth={RING_WIDTH}
        strokeLinecap="round"
        strokeDasharray={`${ARC_LENGTH}`}
      />
    </Canvas>
  )
  if (isClosed) {
    return (
      <MotionView motion={closing} style={place}>
        {drawing}
      </MotionView>
    )
  }
  return <View style={[place, { transform: [{ scale: OPEN_SCALE }] }]}>{drawing}</View>
}

const place = { position: 'absolute', left: 0, top: 0, width: WIDTH, height: HEIGHT } as const
