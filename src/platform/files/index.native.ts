import { Directory, File, Paths } from 'expo-file-system'
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import { Asset } from 'expo-media-library'
import type { Files } from './types'

export type { LocalFile } from './types'

const plainPath = (uri: string) => decodeURIComponent(uri.replace('file://', ''))
const fileAt = (path: string) => new File(`file://${encodeURI(path)}`)

function prepareFolder(path: string) {
  new Directory(fileAt(path).parentDirectory).create({ intermediates: true, idempotent: true })
}

export const files: Files = {
  // The platform's own form reads the file when it sends it.
  toFormFile: async (file) => file as unknown as Blob,
  temporaryFolder: `${plainPath(Paths.cache.uri).replace(/\/$/, '')}/`,
  fileExists: async (path) => fileAt(path).exists,
  copyLibraryPicture: async (source, path, width, height) => {
    const picture = ImageManipulator.manipulate(source)
    if (width && height) picture.resize({ width, height })
    const saved = await (await picture.renderAsync()).saveAsync({ format: SaveFormat.JPEG })
    prepareFolder(path)
    await new File(saved.uri).move(fileAt(path))
  },
  copyLibraryVideo: async (source, path) => {
    const uri = source.startsWith('ph://') ? await new Asset(source).getUri() : source
    prepareFolder(path)
    await new File(uri).copy(fileAt(path))
  },
}
