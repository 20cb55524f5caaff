import { applySnapshot, flow, types } from 'mobx-state-tree'
import type { FaceEnrollmentInfo } from '../api/StaffcardApi'
import { StaffCardServices } from '../services/StaffCardServices'
import { EnrollmentStatus } from './EnrollmentStatus'

const { NotEnrolled, Activated, Verifying } = EnrollmentStatus
const status = types.optional(
  types.union(...[NotEnrolled, Activated, Verifying].map((each) => types.literal(each))),
  NotEnrolled,
)
const text = types.maybeNull(types.string)

/** What the app knows of the person's enrolled face. */
export const FaceEnrollmentStore = types
  .model('FaceEnrollmentStore', {
    enrollmentStatus: status,
    enrollmentStep: 'stabilize',
    enrollmentType: 'normal',
    processStatus: 'initial',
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
    isFetchingEnroll: false,
    /** Grows with every sign-out. */
    visit: 0,
  }))
  .actions((self) => ({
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
    resetStore() {
      self.visit++
      self.isFetchingEnroll = false
      applySnapshot(self, {})
    },
  }))

export const createFaceEnrollmentStore = () => types.optional(FaceEnrollmentStore, {})
