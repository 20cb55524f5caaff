import { readFile, storedFiles } from './storedFiles'
import type { Files } from './types'

export type { LocalFile } from './types'

const toFormFile: Files['toFormFile'] = async ({ uri, name, type }) =>
  new File([await readFile(uri)], name, { type })

// A browser hands over the picked file itself: there is no library to copy from.
const noLibrary = async () => {
  throw new Error('A browser has no photo library')
}

export const files: Files = {
  toFormFile,
  temporaryFolder: '/',
  downloadFolder: '/',
  fileExists: async (path) => storedFiles.has(path),
  write: async (path, content, encoding = 'utf8') =>
    void storedFiles.set(
      path,
      encoding === 'base64' ? await readFile(`data:;base64,${content}`) : new Blob([content]),
    ),
  save: async (source, path) => void storedFiles.set(path, await readFile(source)),
  remove: async (path) => void storedFiles.delete(path),
  emptyTemporaryFolder: async () => storedFiles.clear(),
  removeOldFiles: async () => {},
  sizeOf: async (address) => (await readFile(address)).size,
  copyLibraryPicture: noLibrary,
  copyLibraryVideo: noLibrary,
}
