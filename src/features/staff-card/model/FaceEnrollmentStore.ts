import { applySnapshot, flow, types } from 'mobx-state-tree'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import type { DetectedFace } from '@/platform/face-camera'
import { playHaptic } from '@/platform/haptics'
import type { FaceEnrollmentInfo, FrameImage } from '../api/StaffcardApi'
import { type FaceServiceResult, StaffCardServices } from '../services/StaffCardServices'
import { CaptureProcess, type EnrollmentStep } from './CaptureProcess'
import { EnrollmentStatus } from './EnrollmentStatus'
import { enrollInfo } from './enrollInfo'

const { NotEnrolled, Activated, Verifying } = EnrollmentStatus
const status = types.optional(
  types.union(...[NotEnrolled, Activated, Verifying].map((each) => types.literal(each))),
  NotEnrolled,
)
const text = types.maybeNull(types.string)
const ENROLLMENT_TYPES = ['normal', 'masked'] as const
export type EnrollmentType = (typeof ENROLLMENT_TYPES)[number]

const FIRST_SCREENS = {
  [NotEnrolled]: 'staffCardPrivacy',
  [Activated]: 'IntroduceFaceEnrollment',
  [Verifying]: 'IntroduceFaceIsVerifying',
} as const

/** A masked face that is refused with a higher code will not be taken in another frame either. */
const LAST_FRAME_CODE = 144
const PASSED_MS = { frontal: 300, skewed: 1500 }

/** What the app knows of the person's enrolled face, and the enrolment while its camera is open. */
export const FaceEnrollmentStore = CaptureProcess.named('FaceEnrollmentStore')
  .props({
    enrollmentStatus: status,
    enrollmentType: types.optional(types.enumeration(ENROLLMENT_TYPES), 'normal'),
    /** Of the face with a mask. */
    statusMasked: status,
    approver: text,
    approverDomain: text,
    enrollDate: text,
    approvedDate: text,
    enrollDateMask: text,
    approvedDateMask: text,
  })
  .volatile(() => ({
    isRemoveOrCannelFaceId: false,
    /** Somebody has told the status since the person signed in. */
    isStatusKnown: false,
    /** Grows with every sign-out. */
    visit: 0,
  }))
  .views((self) => ({
    get isEnrolled() {
      return self.enrollmentStatus === Activated
    },
    /** The first screen of the staff card. */
    get ruleRouteStaffCard() {
      return FIRST_SCREENS[self.enrollmentStatus]
    },
    get labelMaskStatus() {
      return EnrollmentStatus[self.statusMasked] as keyof typeof EnrollmentStatus
    },
    sectionEnrollInfo(kind: 'Normal' | 'Masked') {
      const { approver } = self
      return kind === 'Masked'
        ? enrollInfo(self.statusMasked, self.enrollDateMask, self.approvedDateMask, approver)
        : enrollInfo(self.enrollmentStatus, self.enrollDate, self.approvedDate, approver)
    },
  }))
  .actions((self) => {
    const nextStep = (): EnrollmentStep | undefined => {
      if (self.enrollmentStep === 'stabilize') return self.enrollmentType === 'masked' ? 'masked' : 'frontal'
      return ({ frontal: 'skewed', skewed: 'done' } as const)[self.enrollmentStep as 'frontal' | 'skewed']
    }
    return {
      switchToNextEnrollmentStep: () => self.switchTo(nextStep()),
      /** Enrols the face whose frames have passed. */
      enrollFaceId: flow(function* () {
        const isCurrent = self.begin('loading')
        let isDone = false
        try {
          isDone = yield StaffCardServices.enrollFaceId()
        } catch {
          // It has failed like any other.
        }
        if (isDone) MyEventEmitter.emit('createRequestSuccess')
        if (isCurrent()) self.processStatus = isDone ? 'success' : 'error'
      }),
      enrollMaskedFaceId: flow(function* (image: FrameImage) {
        const isCurrent = self.begin('loading')
        let result: FaceServiceResult | undefined
        try {
          result = yield StaffCardServices.enrollMaskedFaceId(image)
        } catch {
          // It has failed like any other.
        }
        if (!isCurrent()) return
        if (result?.status) MyEventEmitter.emit('createRequestSuccess')
        if (result?.status) self.processStatus = 'success'
        else if (result && result.error.code <= LAST_FRAME_CODE) {
          self.errorCode = result.error.code
          yield self.reEnableFrameProcessor()
        } else self.processStatus = 'error'
      }),
    }
  })
  .actions((self) => ({
    submitFrameData: flow(function* (path: string) {
      const step = self.enrollmentStep
      if (step === 'done') return
      if (step === 'masked') {
        yield self.enrollMaskedFaceId({ path, name: 'enroll-mask.png' })
        return
      }
      const frame = { image: { path, name: 'verify-user.png' }, type: step }
      const hasPassed: FaceServiceResult | undefined = yield self.judge(
        () => StaffCardServices.verifyUserFace(frame),
        step === 'skewed' ? PASSED_MS.skewed : PASSED_MS.frontal,
        () => playHaptic('medium'),
      )
      if (!hasPassed) return
      if (step === 'skewed') yield self.enrollFaceId()
      else yield self.switchToNextEnrollmentStep()
    }),
  }))
  .actions((self) => ({
    handleFaceData: (frame: DetectedFace, isValidRangeSafe: boolean) =>
      self.take(frame, isValidRangeSafe, {
        advance: self.switchToNextEnrollmentStep,
        submit: self.submitFrameData,
      }),
    setEnrollmentType(type: EnrollmentType = 'normal') {
      self.enrollmentType = type
    },
    setEnrollmentStatus(known: EnrollmentStatus) {
      self.enrollmentStatus = known
    },
    resetFaceEnrollmentStep() {
      self.errorCode = 0
      self.begin('ready')
    },
    fetchEnrollData: flow(function* () {
      if (self.isFetchingEnroll) return
      const { visit } = self
      self.isFetchingEnroll = true
      const info: FaceEnrollmentInfo | null = yield StaffCardServices.getFaceEnrollmentInfo()
      if (self.visit !== visit) return // asked for somebody who has signed out
      self.isFetchingEnroll = false
      if (!info) return
      try {
        self.enrollmentStatus = info.status || NotEnrolled
        self.isStatusKnown = true
        self.approvedDate = info.approvedDate ?? null
        self.approverDomain = info.approverDomain ?? null
        self.approver = info.approver ?? null
        self.enrollDate = info.enrollDate ?? null
        self.statusMasked = info.statusMasked || NotEnrolled
        self.approvedDateMask = info.approvedDateMask ?? null
        self.enrollDateMask = info.enrollDateMask ?? null
      } catch {
        // A value that the app does not know: what was known stays.
      }
    }),
    /** Cancels an enrolment that waits, or removes an approved one. */
    cancelOrRemoveFaceId: flow(function* () {
      const { visit } = self
      self.isRemoveOrCannelFaceId = true
      let isGone = false
      if (self.isEnrolled) isGone = yield StaffCardServices.removeFaceId()
      if (self.visit === visit && !isGone) isGone = yield StaffCardServices.cancelFaceId()
      if (self.visit !== visit) return false
      self.isRemoveOrCannelFaceId = false
      if (isGone) {
        self.enrollmentStatus = NotEnrolled
        self.enrollDate = null
        self.approvedDate = null
      }
      return isGone
    }),
    resetStore() {
      self.visit++
      self.isFetchingEnroll = false
      self.isRemoveOrCannelFaceId = false
      self.isStatusKnown = false
      self.resetFaceEnrollmentProcess()
      applySnapshot(self, {})
    },
  }))

export const createFaceEnrollmentStore = () => types.optional(FaceEnrollmentStore, {})
