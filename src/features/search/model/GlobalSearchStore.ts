import { applySnapshot, types } from 'mobx-state-tree'
import { GlobalSearchKeys } from '@/foundation/constants/AppConstants'

const RecentItem = types.model('RecentItem', {
  type: types.frozen(),
  key: types.string,
  value: types.frozen(),
  tabFilter: types.frozen(),
})

const RecentMap = types.model('RecentMap', {
  id: types.identifier,
  data: types.array(RecentItem),
})

const emptyRecentData = () =>
  Object.fromEntries(Object.values(GlobalSearchKeys).map(({ id }) => [id, { id: String(id), data: [] }]))

export const GlobalSearchStore = types
  .model('GlobalSearchStore', {
    screenType: 'recent',
    recentData: types.optional(types.map(RecentMap), emptyRecentData),
  })
  .actions((self) => ({
    reset() {
      applySnapshot(self, {})
    },
  }))

export const createGlobalSearchStore = () => types.optional(GlobalSearchStore, {})
