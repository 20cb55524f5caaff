import { observer } from 'mobx-react-lite'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { CameraFrameContainer } from './CameraFrameContainer'
import { CameraStream } from './CameraStream'
import type { Capture } from './capture'
import { EnrollmentDescription } from './EnrollmentDescription'

/** The camera, and under it what to do. */
export const CaptureView = observer(function CaptureView({ capture }: { capture: Capture }) {
  const { processStatus, enrollmentStep, errorCode } = capture.store
  return (
    <ScreenRootView>
      <CameraFrameContainer capture={capture}>
        <CameraStream capture={capture} />
      </CameraFrameContainer>
      <EnrollmentDescription
        processStatus={processStatus}
        enrollStep={enrollmentStep}
        errorCode={errorCode}
        style={{ marginTop: 16 }}
      />
    </ScreenRootView>
  )
})
