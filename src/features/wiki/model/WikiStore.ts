import { applySnapshot, types } from 'mobx-state-tree'

export const WikiStore = types
  .model('WikiStore', {
    wikiTypes: types.map(types.frozen()),
    categories: types.map(types.frozen()),
  })
  .actions((self) => ({
    reset() {
      applySnapshot(self, {})
    },
  }))

export const createWikiStore = () => types.optional(WikiStore, {})
