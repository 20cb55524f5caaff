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

/** The live camera. Passes each detected face to the store, which decides on the next step. */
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
      // The detector cannot measure a masked face reliably, so its position is not checked.
      onFace={(face: DetectedFace) => store.handleFaceData(face, isMasked || isInGuide(face))}
      onFailure={store.updateErrorCode}
      onLost={onLost}
    />
  )
})
