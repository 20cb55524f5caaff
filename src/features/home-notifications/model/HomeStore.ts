import { applySnapshot, types } from 'mobx-state-tree'
import { withSetPropAction } from '@/foundation/state/withSetPropAction'

const HotNewsModel = types.model('HotNewsModel', {
  author: types.string,
  lastActived: types.number,
  feedId: types.string,
  content: types.frozen(),
})

const QuickActionModel = types.model('QuickActionModel', {
  id: types.string,
  icon: types.string,
  link: types.string,
  mobile: types.boolean,
  content: types.frozen(),
})

export const HomeStore = types
  .model('HomeStore', {
    totalRequestOpen: 0,
    totalTaskOpen: 0,
    hotnewsList: types.array(HotNewsModel),
    quickActionList: types.array(QuickActionModel),
    todayEventQuantity: types.optional(types.frozen<Record<string, number>>(), {}),
  })
  .actions(withSetPropAction)
  .actions((self) => ({
    reset() {
      applySnapshot(self, {})
    },
  }))

export const createHomeStore = () => types.optional(HomeStore, {})
