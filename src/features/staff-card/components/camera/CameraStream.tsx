import { useIsFocused } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { type DetectedFace, FaceCamera, type FaceWatch } from '@/platform/face-camera'
import type { Capture } from './capture'
import { FRAME_CONTAINER_HEIGHT, FRAME_CONTAINER_WIDTH } from './frameConstants'
import { isInGuide } from './isInGuide'

function watchOf({ processStatus, enrollmentStep }: Capture['store']): FaceWatch {
  if (processStatus !== 'ready' || enrollmentStep === 'done') return 'rest'
  return enrollmentStep === 'stabilize' ? 'detect' : 'capture'
}

/** The live camera: what it sees goes to the store, which decides what happens next. */
export const CameraStream = observer(function CameraStream({
  capture: { store, type },
  onLost,
}: {
  capture: Capture
  onLost: () => void
}) {
  const isFocused = useIsFocused()
  const isMasked = type === 'masked'

  return (
    <FaceCamera
      isActive={isFocused}
      watch={watchOf(store)}
      isMasked={isMasked}
      width={FRAME_CONTAINER_WIDTH}
      height={FRAME_CONTAINER_HEIGHT}
      // Of a masked face the detector knows too little to say where it ends.
      onFace={(face: DetectedFace) => store.handleFaceData(face, isMasked || isInGuide(face))}
      onFailure={store.updateErrorCode}
      onLost={onLost}
    />
  )
})
