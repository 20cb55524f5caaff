import { flow, type Instance, types } from 'mobx-state-tree'
import { sleep } from '@/foundation/helpers/sleep'
import { Load } from '@/foundation/state/Load'
import type { DetectedFace } from '@/platform/face-camera'

const REST_MS = 1000
const NEW_STEP_MS = 2000

const STEPS = ['stabilize', 'frontal', 'skewed', 'masked', 'done'] as const
const STATUSES = ['initial', 'ready', 'verifying', 'verified', 'loading', 'success', 'error'] as const
export type EnrollmentStep = (typeof STEPS)[number]
export type ProcessStatus = (typeof STATUSES)[number]

type Verdict = { status: boolean; error?: { code?: number } }

/**
 * Processes the frames of an enrolment camera. Each new action makes the previous one outdated: its pending
 * timeouts and responses no longer change anything. Undoing what a closed camera has already sent is up to
 * the stores.
 */
export const CaptureProcess = types
  .model({
    enrollmentStep: types.optional(types.enumeration(STEPS), 'stabilize'),
    /** Frames are taken only while it is "ready". */
    processStatus: types.optional(types.enumeration(STATUSES), 'initial'),
  })
  .volatile(() => ({
    /** Why the last frame was rejected, or 0. */
    errorCode: 0,
    /** The loading state of the user's enrolment status. */
    enrolment: new Load(),
    turn: 0,
  }))
  .views((self) => ({
    get isFetchingEnroll() {
      return self.enrolment.isAsking
    },
  }))
  .actions((self) => ({
    /** Starts an action. Returns a function that tells whether it is still the latest one. */
    begin(status: ProcessStatus = self.processStatus) {
      const turn = ++self.turn
      self.processStatus = status
      return () => self.turn === turn
    },
  }))
  .actions((self) => ({
    setProcessStatus(status: ProcessStatus) {
      self.begin(status)
    },
    resetFaceEnrollmentProcess() {
      self.begin('initial')
      self.enrollmentStep = 'stabilize'
      self.errorCode = 0
    },
    reEnableFrameProcessor: flow(function* () {
      const isCurrent = self.begin()
      yield sleep(REST_MS)
      if (isCurrent()) self.processStatus = 'ready'
    }),
    /** Does nothing if `step` is undefined. */
    switchTo: flow(function* (step: EnrollmentStep | undefined) {
      if (!step) return
      const isCurrent = self.begin('verifying')
      self.enrollmentStep = step
      yield sleep(NEW_STEP_MS)
      if (isCurrent()) self.processStatus = 'ready'
    }),
  }))
  .actions((self) => ({
    /** Shows why the face detector rejected a frame. Does not interrupt a frame that is being processed. */
    updateErrorCode(code: number) {
      self.errorCode = code
      if (['initial', 'ready'].includes(self.processStatus)) void self.reEnableFrameProcessor()
    },
    /**
     * Requests the verdict on a frame. If the frame has passed, shows that for `pause` ms and resolves with
     * the verdict. Resolves with `undefined` in all other cases, or if a newer action has started meanwhile.
     */
    verifyFrame: flow(function* (ask: () => Promise<Verdict>, pause: number, onPassed?: () => void) {
      const isCurrent = self.begin('loading')
      let verdict: Verdict
      try {
        verdict = yield ask()
      } catch {
        if (isCurrent()) yield self.reEnableFrameProcessor()
        return undefined
      }
      if (!isCurrent()) return undefined
      if (!verdict.status) {
        self.errorCode = verdict.error?.code ?? 0
        self.processStatus = 'verifying'
        yield self.reEnableFrameProcessor()
        return undefined
      }
      self.processStatus = 'verified'
      self.errorCode = 0
      onPassed?.()
      yield sleep(pause)
      return isCurrent() ? verdict : undefined
    }),
    /** Processes a detected face. Resolves once the frame's image file is no longer needed. */
    async take(
      { uri }: DetectedFace,
      isInPlace: boolean,
      { advance, submit }: { advance: () => Promise<void>; submit: (path: string) => Promise<void> },
    ) {
      if (self.processStatus !== 'ready' || self.enrollmentStep === 'done') return
      self.begin('verifying')
      if (isInPlace && self.enrollmentStep === 'stabilize') await advance()
      else if (uri) await submit(uri)
      else await self.reEnableFrameProcessor()
    },
  }))

export type CaptureProcessInstance = Instance<typeof CaptureProcess>
