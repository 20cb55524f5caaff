import { types } from 'mobx-state-tree'

const filter = () => types.optional(types.model({ status: 'open' }), {})

export const WorkStore = types.model('WorkStore', {
  taskServices: types.array(types.frozen()),
  requestServices: types.array(types.frozen()),
  taskFilter: filter(),
  requestFilter: filter(),
})

export const createWorkStore = () => types.optional(WorkStore, {})
