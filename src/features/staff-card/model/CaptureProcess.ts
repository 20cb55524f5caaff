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
 * What happens to the frames of an enrolment camera. Whatever begins ends what was under way: its waits and answers
 * find that their turn is over and change nothing more. What a closed camera has sent already is for the stores to take back.
 */
export const CaptureProcess = types
  .model({
    enrollmentStep: types.optional(types.enumeration(STEPS), 'stabilize'),
    /** Frames are taken only while it is "ready". */
    processStatus: types.optional(types.enumeration(STATUSES), 'initial'),
  })
  .volatile(() => ({
    /** Why the last frame was refused; 0 when none was. */
    errorCode: 0,
    /** Whether and how the person is enrolled. */
    enrolment: new Load(),
    turn: 0,
  }))
  .views((self) => ({
    get isFetchingEnroll() {
      return self.enrolment.isAsking
    },
  }))
  .actions((self) => ({
    /** Gives a function that tells whether nothing newer has begun. */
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
    /** Without a step to go to nothing happens. */
    switchTo: flow(function* (step: EnrollmentStep | undefined) {
      if (!step) return
      const isCurrent = self.begin('verifying')
      self.enrollmentStep = step
      yield sleep(NEW_STEP_MS)
      if (isCurrent()) self.processStatus = 'ready'
    }),
  }))
  .actions((self) => ({
    /** What the detector itself has against a frame. It takes nothing from a frame that is being handled. */
    updateErrorCode(code: number) {
      self.errorCode = code
      if (['initial', 'ready'].includes(self.processStatus)) void self.reEnableFrameProcessor()
    },
    /** The verdict on a frame that has passed, after a moment in which people see that it has. */
    judge: flow(function* (ask: () => Promise<Verdict>, pause: number, onPassed?: () => void) {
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
    /** Resolves once the frame's picture is no longer needed. */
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
