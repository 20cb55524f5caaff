import { Directory, File, Paths } from 'expo-file-system'
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import { Asset } from 'expo-media-library'
import { Platform } from 'react-native'
import { fileUrl } from './fileUrl'
import type { Files } from './types'

export type { LocalFile } from './types'

const plainPath = (uri: string) => decodeURIComponent(uri.replace('file://', ''))
const fileAt = (path: string) => new File(fileUrl(path))

const fileOf = (address: string) => (address.startsWith('/') ? fileAt(address) : new File(address))

function prepareFolder(path: string) {
  new Directory(fileAt(path).parentDirectory).create({ intermediates: true, idempotent: true })
}

// Apart from what libraries keep in the cache folder.
const temporaryFolder = `${plainPath(Paths.cache.uri).replace(/\/$/, '')}/app-files/`

/** Where libraries leave what somebody has recorded, photographed, cut or picked. */
const libraryFolders = [
  'Audio',
  'ExpoAudio',
  'Camera',
  'DocumentPicker',
  'ImageManipulator',
  'VideoThumbnails',
  'react-native-image-crop-picker',
]

export const files: Files = {
  // The platform's own form reads the file when it sends it.
  toFormFile: async (file) => file as unknown as Blob,
  temporaryFolder,
  downloadFolder: Platform.OS === 'ios' ? temporaryFolder : '/storage/emulated/0/Download/',
  fileExists: async (path) => fileAt(path).exists,
  write: async (path, content, encoding) => {
    prepareFolder(path)
    fileAt(path).write(content, encoding && { encoding })
  },
  save: async (source, path) => {
    prepareFolder(path)
    const target = fileAt(path)
    if (target.exists) target.delete()
    await fileOf(source).copy(target)
  },
  remove: async (path) => {
    const file = fileAt(path)
    if (file.exists) file.delete()
  },
  emptyTemporaryFolder: async () => {
    const folders = [
      new Directory(fileUrl(temporaryFolder)),
      ...libraryFolders.map((name) => new Directory(Paths.cache, name)),
    ]
    for (const folder of folders) if (folder.exists) folder.delete()
  },
  sizeOf: async (address) => fileOf(address).size,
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
