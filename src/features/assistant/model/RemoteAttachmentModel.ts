import { types } from 'mobx-state-tree'

/** A file kept on the server. */
export const RemoteAttachmentModel = types.model('RemoteAttachment', {
  id: types.string,
  fileName: types.string,
  size: types.maybe(types.number),
  url: types.string,
})
