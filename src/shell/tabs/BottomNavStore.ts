import { types } from 'mobx-state-tree'

export const BottomNavStore = types
  .model('BottomNavStore', {
    currentBottomHeight: 0,
    currentScreenType: types.optional(types.enumeration(['bottom-tab', 'other']), 'other'),
  })
  .views((self) => ({
    get bottomHeight() {
      return self.currentBottomHeight > 0 && self.currentScreenType === 'other' ? 0 : self.currentBottomHeight
    },
  }))
  .actions((self) => ({
    changeBottomHeight(height: number) {
      self.currentBottomHeight = height
    },
    changeScreenType(type: 'bottom-tab' | 'other') {
      self.currentScreenType = type
    },
  }))

export const createBottomNavStore = () => types.optional(BottomNavStore, {})
