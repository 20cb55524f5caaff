import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { View } from 'react-native'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { CameraFailure } from '@/overlays/camera/CameraFailure'
import { CameraFrameContainer, frame } from './CameraFrameContainer'
import { CameraStream } from './CameraStream'
import type { Capture } from './capture'
import { EnrollmentDescription } from './EnrollmentDescription'

/** The camera, with the current instruction below it. */
export const CaptureView = observer(function CaptureView({ capture }: { capture: Capture }) {
  const { processStatus, enrollmentStep, errorCode } = capture.store
  const [isLost, setIsLost] = useState(false)
  if (isLost) {
    return (
      <ScreenRootView>
        <View style={frame}>
          <CameraFailure onRetry={() => setIsLost(false)} />
        </View>
      </ScreenRootView>
    )
  }
  return (
    <ScreenRootView>
      <CameraFrameContainer capture={capture}>
        <CameraStream capture={capture} onLost={() => setIsLost(true)} />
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
