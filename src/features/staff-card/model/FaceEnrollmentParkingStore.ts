import { applySnapshot, flow, types } from 'mobx-state-tree'
import { currentSession } from '@/foundation/state/session'
import type { DetectedFace } from '@/platform/face-camera'
import { CaptureProcess, type EnrollmentStep } from './CaptureProcess'

const NEXT: Partial<Record<EnrollmentStep, EnrollmentStep>> = { stabilize: 'frontal', frontal: 'done' }
const PASSED_MS = 300

/** Imported on demand, because most users never enrol for the parking gate. */
const workServices = async () => (await import('@/features/work')).WorkServices

/** The user's face enrolment for the parking gate. */
export const FaceEnrollmentParkingStore = CaptureProcess.named('FaceEnrollmentParkingStore')
  .props({ enrollmentStatus: false })
  .views((self) => ({
    get isEnrolled() {
      return self.enrollmentStatus
    },
  }))
  .actions((self) => ({
    takeStatus(isEnrolled: boolean) {
      self.enrollmentStatus = isEnrolled
    },
  }))
  .actions((self) => ({
    /** Sends a new request even if an earlier one is pending. */
    readStatus: () =>
      self.enrolment.ask(async () => (await workServices()).checkParkingEnrollment(), self.takeStatus),
  }))
  .actions((self) => ({
    switchToNextEnrollmentStep: () => self.switchTo(NEXT[self.enrollmentStep]),
    enrollParkingFaceId: flow(function* (urlFaceID: string) {
      const isCurrent = self.begin('loading')
      const session = currentSession()
      let isDone = false
      try {
        isDone = yield workServices().then((services) => services.enrollParkingFace({ urlFaceID }))
      } catch {
        // Counts as a failed enrolment.
      }
      if (currentSession() !== session) return
      if (isCurrent()) self.processStatus = isDone ? 'success' : 'error'
      // The camera was closed, but the enrolment cannot be undone. Load the resulting status.
      else yield self.readStatus()
    }),
  }))
  .actions((self) => ({
    submitFrameData: flow(function* (path: string) {
      if (self.enrollmentStep === 'done') return
      const image = { path, name: 'verify-parking.png' }
      const ask = async () => (await workServices()).verifyParkingFace({ image })
      const passed: { data?: { url?: string } } | undefined = yield self.verifyFrame(ask, PASSED_MS)
      if (!passed) return
      if (self.enrollmentStep === 'frontal') yield self.enrollParkingFaceId(passed.data?.url ?? '')
      else yield self.switchToNextEnrollmentStep()
    }),
  }))
  .actions((self) => ({
    handleFaceData: (frame: DetectedFace, isValidRangeSafe: boolean) =>
      self.take(frame, isValidRangeSafe, {
        advance: self.switchToNextEnrollmentStep,
        submit: self.submitFrameData,
      }),
    fetchEnrollParkingData: async () => {
      if (!self.isFetchingEnroll) await self.readStatus()
    },
    resetStore() {
      self.enrolment.forget()
      self.resetFaceEnrollmentProcess()
      applySnapshot(self, {})
    },
  }))

export const createFaceEnrollmentParkingStore = () => types.optional(FaceEnrollmentParkingStore, {})
