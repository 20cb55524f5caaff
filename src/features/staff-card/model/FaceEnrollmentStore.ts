import { applySnapshot, types } from 'mobx-state-tree'

export const FaceEnrollmentStore = types
  .model('FaceEnrollmentStore', {
    enrollmentStatus: 0,
    enrollmentStep: 'stabilize',
    enrollmentType: 'normal',
    processStatus: 'initial',
    statusMasked: 0,
  })
  .actions((self) => ({
    resetStore() {
      applySnapshot(self, {})
    },
  }))

export const createFaceEnrollmentStore = () => types.optional(FaceEnrollmentStore, {})
