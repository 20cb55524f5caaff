import { applySnapshot, types } from 'mobx-state-tree'

export const AiChatbotStore = types
  .model('AiChatbotStore', {
    isNetworkError: false,
  })
  .actions((self) => ({
    resetStore() {
      applySnapshot(self, {})
    },
  }))

export const createAiChatbotStore = () => types.optional(AiChatbotStore, {})
