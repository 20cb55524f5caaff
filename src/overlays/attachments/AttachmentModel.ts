import { type Instance, type ISimpleType, type SnapshotIn, types } from 'mobx-state-tree'

/** The device's media library and the server omit unknown values or send null. */
const known = <Value>(type: ISimpleType<Value>) => types.maybe(types.union(type, types.null))

/** One picture, video, document, GIF or link, on the device or on the server. */
export const AttachmentModel = types.model('Attachment', {
  // Not `types.identifier`, because the same item may be in several lists of the tree.
  id: types.string,
  filename: known(types.string),
  /** A MIME type; items of the photo library may carry only their kind, "image" or "video". */
  mime: known(types.string),
  /** In bytes. */
  size: known(types.number),
  width: known(types.number),
  height: known(types.number),
  path: types.string,
  /** A picture that ships with the app, shown when `path` is empty. */
  localAsset: types.frozen<any>(),
  thumbnail: known(types.string),
  /** In seconds. */
  duration: known(types.number),
  aspectRatio: known(types.number),
  /** The item came with the record that is being edited. */
  isInitial: known(types.boolean),
  origin: types.frozen<'camera' | 'storage' | 'gif' | 'network' | undefined>(),
  type: types.frozen<'image' | 'video' | 'file' | 'gif' | 'link' | undefined>(),
  isLoading: known(types.boolean),
  desc: known(types.string),
})

export type Attachment = Instance<typeof AttachmentModel>
export type AttachmentRecord = SnapshotIn<typeof AttachmentModel>
