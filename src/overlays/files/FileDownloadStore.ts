import { types } from 'mobx-state-tree'

export const FileDownloadStore = types.model('FileDownloadStore', {
  files: types.map(types.frozen()),
})

export const createFileDownloadStore = () => types.optional(FileDownloadStore, {})
