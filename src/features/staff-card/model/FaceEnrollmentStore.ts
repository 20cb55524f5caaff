import { applySnapshot, flow, type Instance, types } from 'mobx-state-tree'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { currentSession } from '@/foundation/state/session'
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

/** With a higher error code, a masked face is rejected for good: another frame would not help. */
const LAST_FRAME_CODE = 144
const PASSED_MS = { frontal: 300, skewed: 1500 }

/** The status of the user's face enrolment, and the enrolment process while the camera is open. */
export const FaceEnrollmentStore = CaptureProcess.named('FaceEnrollmentStore')
  .props({
    enrollmentStatus: status,
    enrollmentType: types.optional(types.enumeration(ENROLLMENT_TYPES), 'normal'),
    /** The status of the enrolment with a mask. */
    statusMasked: status,
    approver: text,
    approverDomain: text,
    enrollDate: text,
    approvedDate: text,
    enrollDateMask: text,
    approvedDateMask: text,
  })
  .volatile(() => ({ isRemoveOrCannelFaceId: false }))
  .views((self) => ({
    /** Whether the status has been loaded since the user signed in. */
    get isStatusKnown() {
      return self.enrolment.isLoaded
    },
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
  .actions((self) => ({
    takeStatus(info: FaceEnrollmentInfo) {
      self.enrollmentStatus = info.status || NotEnrolled
      try {
        self.approvedDate = info.approvedDate ?? null
        self.approverDomain = info.approverDomain ?? null
        self.approver = info.approver ?? null
        self.enrollDate = info.enrollDate ?? null
        self.statusMasked = info.statusMasked || NotEnrolled
        self.approvedDateMask = info.approvedDateMask ?? null
        self.enrollDateMask = info.enrollDateMask ?? null
      } catch {
        // The response contains an unknown value: the remaining fields keep their current values.
      }
    },
  }))
  .actions((self) => ({
    /** Sends a new request even if an earlier one is pending. */
    readStatus: () =>
      self.enrolment.ask(async () => {
        const info = await StaffCardServices.getFaceEnrollmentInfo()
        if (!info) throw new Error('Nobody tells how the enrolment stands')
        return info
      }, self.takeStatus),
  }))
  .actions((self) => {
    /**
     * For a camera that was closed while the enrolment was pending: undoes it if possible and loads the
     * status.
     */
    const undo = async (takeBack?: () => Promise<boolean>) => {
      await takeBack?.()
      await self.readStatus()
    }
    let sent = 0
    const nextStep = (): EnrollmentStep | undefined => {
      if (self.enrollmentStep === 'stabilize') return self.enrollmentType === 'masked' ? 'masked' : 'frontal'
      return ({ frontal: 'skewed', skewed: 'done' } as const)[self.enrollmentStep as 'frontal' | 'skewed']
    }
    return {
      switchToNextEnrollmentStep: () => self.switchTo(nextStep()),
      /** Enrols the face from the verified frames. */
      enrollFaceId: flow(function* () {
        const isCurrent = self.begin('loading')
        const session = currentSession()
        const sending = ++sent
        let isDone = false
        try {
          isDone = yield StaffCardServices.enrollFaceId()
        } catch {
          // Counts as a failed enrolment.
        }
        if (currentSession() !== session) return
        // If a newer enrolment has been sent since, cancelling would remove that one.
        const isOwn = isDone && sending === sent
        if (!isCurrent()) yield undo(isOwn ? StaffCardServices.cancelFaceId : undefined)
        else {
          if (isDone) {
            self.enrolment.settle() // the response to an earlier request would bring the old status back
            self.enrollmentStatus = Verifying
          }
          self.processStatus = isDone ? 'success' : 'error'
        }
        if (isDone) MyEventEmitter.emit('createRequestSuccess')
      }),
      enrollMaskedFaceId: flow(function* (image: FrameImage) {
        const isCurrent = self.begin('loading')
        const session = currentSession()
        let result: FaceServiceResult | undefined
        try {
          result = yield StaffCardServices.enrollMaskedFaceId(image)
        } catch {
          // Counts as a failed enrolment.
        }
        if (currentSession() !== session) return
        if (result?.status) MyEventEmitter.emit('createRequestSuccess')
        // The enrolment with a mask cannot be undone on its own, so only load its status.
        if (!isCurrent()) yield undo()
        else if (result?.status) {
          self.enrolment.settle()
          self.statusMasked = Verifying
          self.processStatus = 'success'
        } else if (result && result.error.code <= LAST_FRAME_CODE) {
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
      const hasPassed: FaceServiceResult | undefined = yield self.verifyFrame(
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
    fetchEnrollData: async () => {
      if (!self.isFetchingEnroll) await self.readStatus()
    },
    /** Cancels an enrolment that waits for approval, or removes an approved one. */
    cancelOrRemoveFaceId: flow(function* () {
      const session = currentSession()
      self.isRemoveOrCannelFaceId = true
      const wasThere = self.enrollmentStatus !== NotEnrolled
      let isGone = false
      if (self.isEnrolled) isGone = yield StaffCardServices.removeFaceId()
      if (currentSession() === session && !isGone) isGone = yield StaffCardServices.cancelFaceId()
      if (currentSession() === session && !isGone) {
        // The request may have succeeded although its response was lost, or the approver has rejected the
        // enrolment meanwhile.
        yield self.readStatus()
        isGone = wasThere && !self.enrolment.isFailed && self.enrollmentStatus === NotEnrolled
      }
      if (currentSession() !== session) return false
      self.isRemoveOrCannelFaceId = false
      if (isGone) {
        self.enrolment.settle() // the response to an earlier request would bring the face back
        self.enrollmentStatus = NotEnrolled
        self.enrollDate = null
        self.approvedDate = null
      }
      return isGone
    }),
    resetStore() {
      self.isRemoveOrCannelFaceId = false
      self.enrolment.forget()
      self.resetFaceEnrollmentProcess()
      applySnapshot(self, {})
    },
  }))

export type FaceEnrollment = Instance<typeof FaceEnrollmentStore>
export const createFaceEnrollmentStore = () => types.optional(FaceEnrollmentStore, {})
