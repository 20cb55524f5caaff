import { applySnapshot, flow, types } from 'mobx-state-tree'
import type { DetectedFace } from '@/platform/face-camera'
import { CaptureProcess, type EnrollmentStep } from './CaptureProcess'

const NEXT: Partial<Record<EnrollmentStep, EnrollmentStep>> = { stabilize: 'frontal', frontal: 'done' }
const PASSED_MS = 300

/** Most people never come near the parking gate: what asks for it is loaded when it is needed. */
const workServices = async () => (await import('@/features/work')).WorkServices

/** The face at the parking gate. */
export const FaceEnrollmentParkingStore = CaptureProcess.named('FaceEnrollmentParkingStore')
  .props({ enrollmentStatus: false })
  .volatile(() => ({
    /** Grows with every sign-out. */
    visit: 0,
  }))
  .views((self) => ({
    get isEnrolled() {
      return self.enrollmentStatus
    },
  }))
  .actions((self) => ({
    switchToNextEnrollmentStep: () => self.switchTo(NEXT[self.enrollmentStep]),
    enrollParkingFaceId: flow(function* (urlFaceID: string) {
      const isCurrent = self.begin('loading')
      let isDone = false
      try {
        isDone = yield workServices().then((services) => services.enrollParkingFace({ urlFaceID }))
      } catch {
        // It has failed like any other.
      }
      if (isCurrent()) self.processStatus = isDone ? 'success' : 'error'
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
    fetchEnrollParkingData: flow(function* () {
      if (self.isFetchingEnroll) return
      const { visit } = self
      self.isFetchingEnroll = true
      let isEnrolled = false
      try {
        isEnrolled = yield workServices().then((services) => services.checkParkingEnrollment())
      } catch {
        // Whoever cannot be told is offered the set-up.
      }
      if (self.visit !== visit) return // asked for somebody who has signed out
      self.enrollmentStatus = isEnrolled
      self.isFetchingEnroll = false
    }),
    resetStore() {
      self.visit++
      self.isFetchingEnroll = false
      self.resetFaceEnrollmentProcess()
      applySnapshot(self, {})
    },
  }))

export const createFaceEnrollmentParkingStore = () => types.optional(FaceEnrollmentParkingStore, {})
