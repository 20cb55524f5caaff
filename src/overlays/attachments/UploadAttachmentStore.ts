import { applySnapshot, types } from 'mobx-state-tree'

export const UploadAttachmentStore = types
  .model('UploadAttachmentStore', {
    attachments: types.array(types.frozen()),
  })
  .actions((self) => ({
    reset() {
      applySnapshot(self, {})
    },
  }))

export const createUploadAttachmentStore = () => types.optional(UploadAttachmentStore, {})
