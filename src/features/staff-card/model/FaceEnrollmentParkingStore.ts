import { applySnapshot, flow, types } from 'mobx-state-tree'
import { currentSession } from '@/foundation/state/session'
import type { DetectedFace } from '@/platform/face-camera'
import { CaptureProcess, type EnrollmentStep } from './CaptureProcess'

const NEXT: Partial<Record<EnrollmentStep, EnrollmentStep>> = { stabilize: 'frontal', frontal: 'done' }
const PASSED_MS = 300

/** Most people never come near the parking gate: what asks for it is loaded when it is needed. */
const workServices = async () => (await import('@/features/work')).WorkServices

/** The face at the parking gate. */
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
    /** Also while an older question is on its way. */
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
        // It has failed like any other.
      }
      if (currentSession() !== session) return
      if (isCurrent()) self.processStatus = isDone ? 'success' : 'error'
      // Nothing takes back what a closed camera has sent; but how it ended can be told.
      else yield self.readStatus()
    }),
  }))
  .actions((self) => ({
    submitFrameData: flow(function* (path: string) {
      if (self.enrollmentStep === 'done') return
      const image = { path, name: 'verify-parking.png' }
      const ask = async () => (await workServices()).verifyParkingFace({ image })
      const passed: { data?: { url?: string } } | undefined = yield self.judge(ask, PASSED_MS)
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
