import type { DetectedFace } from '@/platform/face-camera'
import type { CaptureProcessInstance } from '../../model/CaptureProcess'
import type { EnrollmentType } from '../../model/FaceEnrollmentStore'

type CaptureStore = CaptureProcessInstance & {
  handleFaceData: (face: DetectedFace, isValidRangeSafe: boolean) => Promise<void>
}

/** What an open camera enrols, and where that is kept. */
export type Capture = { store: CaptureStore; type?: EnrollmentType; isParking?: true }
