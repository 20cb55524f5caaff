import { applySnapshot, types } from 'mobx-state-tree'

export const FaceEnrollmentParkingStore = types
  .model('FaceEnrollmentParkingStore', {
    enrollmentStatus: false,
    enrollmentStep: 'stabilize',
    processStatus: 'initial',
  })
  .actions((self) => ({
    resetStore() {
      applySnapshot(self, {})
    },
  }))

export const createFaceEnrollmentParkingStore = () => types.optional(FaceEnrollmentParkingStore, {})
