import { applySnapshot, types } from 'mobx-state-tree'

export const HrProfileStore = types
  .model('HrProfileStore', {
    expireTime: types.maybe(types.number),
    uuid: types.maybe(types.string),
  })
  .actions((self) => ({
    reset() {
      applySnapshot(self, {})
    },
  }))

export const createHrProfileStore = () => types.optional(HrProfileStore, {})
