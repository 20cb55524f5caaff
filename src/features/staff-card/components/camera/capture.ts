import type { DetectedFace } from '@/platform/face-camera'
import type { CaptureProcessInstance } from '../../model/CaptureProcess'
import type { EnrollmentType } from '../../model/FaceEnrollmentStore'

type CaptureStore = CaptureProcessInstance & {
  handleFaceData: (face: DetectedFace, isValidRangeSafe: boolean) => Promise<void>
}

/** The type of enrolment that an open camera is used for, and the store that processes its frames. */
export type Capture = { store: CaptureStore; type?: EnrollmentType; isParking?: true }
