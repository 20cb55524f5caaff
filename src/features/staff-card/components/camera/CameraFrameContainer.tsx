import { observer } from 'mobx-react-lite'
import { type ReactNode, useRef } from 'react'
import { View } from 'react-native'
import { Colors } from '@/design-system/theme/tokens'
import { BoundingBoxCorner } from './BoundingBoxCorner'
import type { Capture } from './capture'
import { useProgress } from './drawing'
import { FaceMask } from './FaceMask'
import {
  BOUNDING_CORNER_STROKE_WIDTH,
  FACE_BOUNDING_CORNER_DURATION,
  FACE_BOUNDING_SIZE,
  FRAME_CONTAINER_HEIGHT,
  FRAME_CONTAINER_WIDTH,
} from './frameConstants'

type Props = { capture: Capture; children: ReactNode }

/**
 * The camera preview under a mask. The mask closes around the face when capturing begins, and its ring fills
 * as frames are verified.
 */
export const CameraFrameContainer = observer(function CameraFrameContainer({ capture, children }: Props) {
  const { store, isParking } = capture
  const { enrollmentStep: step, processStatus } = store
  // The mask and the ring never go back to an earlier state while the camera is open.
  const isClosed = useRef(false)
  const filled = useRef(0)
  if (step === 'frontal' || step === 'masked') isClosed.current = true
  if (processStatus === 'verified') filled.current = step === 'frontal' && !isParking ? 0.5 : 1

  const boundingCornerProgress = useProgress(isClosed.current ? 1 : 0, FACE_BOUNDING_CORNER_DURATION)
  const progressBar = useProgress(filled.current, isParking ? 500 : 600)
  return (
    <View style={frame}>
      {children}
      <FaceMask isClosed={isClosed.current} progressBar={progressBar} />
      <BoundingBoxCorner
        sharedProcess={boundingCornerProgress}
        sizeBox={FACE_BOUNDING_SIZE}
        strokeWidth={BOUNDING_CORNER_STROKE_WIDTH}
        parentWidth={FRAME_CONTAINER_WIDTH}
        parentHeight={FRAME_CONTAINER_HEIGHT}
      />
    </View>
  )
})

export const frame = {
  width: FRAME_CONTAINER_WIDTH,
  height: FRAME_CONTAINER_HEIGHT,
  overflow: 'hidden',
  backgroundColor: Colors.black_01,
} as const
