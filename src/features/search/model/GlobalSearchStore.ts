import { applySnapshot, types } from 'mobx-state-tree'
import { GlobalSearchKeys } from '@/foundation/constants/AppConstants'

export const GLOBAL_RECENT_LIMIT = 6

export type RecentData = {
  /** "text-only", or the source of a hit. */
  type: string
  /** Identifies the entry within its list. */
  key: string
  /** The text, or the whole hit. */
  value: any
  /** The id of the list that contains the entry. */
  tabFilter: string
}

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

/** The user's recent searches, stored on the device. `SearchVisit` has the state of an open search screen. */
export const GlobalSearchStore = types
  .model('GlobalSearchStore', {
    recentData: types.optional(types.map(RecentMap), emptyRecentData),
  })
  .actions((self) => ({
    /** Adds an entry, and removes the oldest if the list is full. Ignores an entry that is already there. */
    saveRecent(entry: RecentData) {
      const recents = self.recentData.get(entry.tabFilter)?.data
      if (!recents || !entry.value || recents.some(({ key }) => key === entry.key)) return
      if (recents.length >= GLOBAL_RECENT_LIMIT) recents.splice(0, recents.length - GLOBAL_RECENT_LIMIT + 1)
      recents.push(entry)
    },

    removeRecent(tabFilter: string, key: string) {
      const recents = self.recentData.get(tabFilter)?.data
      recents?.replace(recents.filter((recent) => recent.key !== key))
    },

    reset() {
      applySnapshot(self, {})
    },
  }))

export const createGlobalSearchStore = () => types.optional(GlobalSearchStore, {})
