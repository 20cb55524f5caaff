import { Directory, File, Paths } from 'expo-file-system'
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import { Asset } from 'expo-media-library'
import { Platform } from 'react-native'
import { quietly } from '@/platform/quietly'
import { fileUrl } from './fileUrl'
import type { Files, LocalFile } from './types'

export type { LocalFile } from './types'

const plainPath = (uri: string) => decodeURIComponent(uri.replace('file://', ''))
const fileAt = (path: string) => new File(fileUrl(path))

const isLibraryItem = (uri: string) => uri.startsWith('ph://')
const fileOf = (address: string) => (address.startsWith('/') ? fileAt(address) : new File(address))

// A folder of the app's own, apart from the files that libraries keep in the cache.
const temporaryFolder = `${plainPath(Paths.cache.uri).replace(/\/$/, '')}/app-files/`
// On Android "/sdcard" leads to the user's own files, also in a work profile.
const downloadFolder = Platform.OS === 'ios' ? temporaryFolder : '/sdcard/Download/'

function prepareFolder(path: string) {
  const folder = new Directory(fileAt(path).parentDirectory)
  folder.create({ intermediates: true, idempotent: true })
  // Outside the app's own folders, Android can write a file only after creating it.
  const isOutside = !path.startsWith(temporaryFolder)
  if (isOutside && !fileAt(path).exists) folder.createFile(path.slice(path.lastIndexOf('/') + 1), null)
}

async function saveAsJpeg(libraryItem: string, largestWidth = Number.POSITIVE_INFINITY) {
  // Ask the library, because the user may have cropped the picture after selecting it.
  const width = await new Asset(libraryItem).getWidth()
  const picture = ImageManipulator.manipulate(libraryItem)
  if (width > largestWidth) picture.resize({ width: largestWidth })
  return (await picture.renderAsync()).saveAsync({ format: SaveFormat.JPEG, compress: 0.8 })
}

let latestSave: Promise<unknown> = Promise.resolve()

/** Saves one picture at a time: each is loaded in full size, and several at once could exhaust the memory. */
function saveInTurn(libraryItem: string) {
  const saved = latestSave.then(() => saveAsJpeg(libraryItem, 1280))
  latestSave = saved.catch(() => {})
  return saved
}

/**
 * React Native's `FormData` reads the file when the request is sent. On iOS an item of the photo library is
 * not a file, so this saves it as a JPEG first. Android refuses the type "image", which is all that its photo
 * library reports, so this looks up the full type.
 */
async function toSendable({ uri, name, type }: LocalFile): Promise<LocalFile> {
  if (isLibraryItem(uri)) {
    const saved = await saveInTurn(uri)
    return { uri: saved.uri, name: `${name.replace(/\.\w+$/, '')}.jpg`, type: 'image/jpeg' }
  }
  // On iOS, a request with a missing file would never end.
  if (Platform.OS === 'ios' && !fileOf(uri).exists) throw new Error('The file is gone')
  return { uri, name, type: type.includes('/') ? type : fileOf(uri).type || 'image/jpeg' }
}

/** Cache folders in which libraries leave the user's recordings, photos, edited pictures and picked files. */
const libraryFolders = [
  'Audio',
  'ExpoAudio',
  'Camera',
  'DocumentPicker',
  'ImageManipulator',
  'VideoThumbnails',
]

/** iPhones store pictures that were captured from views in a folder of their own. */
const drawnPictures = () =>
  Platform.OS === 'ios'
    ? [new Directory(Paths.cache.uri.replace(/Library\/Caches\/?$/, 'tmp'), 'ReactNative')]
    : []

const userFolders = () => [
  new Directory(fileUrl(temporaryFolder)),
  ...libraryFolders.map((name) => new Directory(Paths.cache, name)),
  ...drawnPictures(),
]

/** Calculated once: Android can mount the app again in a running process, where an unsent post needs its files. */
const DAY_BEFORE_START = Date.now() - 86_400_000

function removeOld(folder: Directory) {
  for (const entry of folder.list()) {
    if (entry instanceof Directory) removeOld(entry)
    // A file that cannot be deleted must not keep the others.
    else if ((entry.modificationTime ?? Date.now()) < DAY_BEFORE_START) void quietly(() => entry.delete())
  }
}

export const files: Files = {
  toFormFile: async (file) => (await toSendable(file)) as unknown as Blob,
  temporaryFolder,
  downloadFolder,
  // On Android `exists` is false for a file of another app, or of this one before it was installed again.
  fileExists: async (path) => fileAt(path).exists || fileAt(path).size > 0,
  write: async (path, content, encoding) => {
    prepareFolder(path)
    fileAt(path).write(content, encoding && { encoding })
  },
  save: async (source, path) => {
    prepareFolder(path)
    await fileOf(source).copy(fileAt(path), { overwrite: true })
    if (!source.startsWith('content://') || fileAt(path).size) return
    // `copy` saves an empty file if the Android app that offers the file streams it, as cloud storages do.
    const { copyAsync } = await import('expo-file-system/legacy')
    await copyAsync({ from: source, to: fileUrl(path) })
  },
  remove: async (path) => {
    const file = fileAt(path)
    if (file.exists) file.delete()
  },
  emptyTemporaryFolder: async () => {
    for (const folder of userFolders()) if (folder.exists) folder.delete()
  },
  removeOldFiles: async () => {
    for (const folder of userFolders()) if (folder.exists) removeOld(folder)
  },
  sizeOf: async (address) => fileOf(address).size,
  copyLibraryPicture: async (source, path, largestWidth) => {
    const saved = await saveAsJpeg(source, largestWidth)
    prepareFolder(path)
    await new File(saved.uri).move(fileAt(path), { overwrite: true })
  },
  copyLibraryVideo: async (source, path) => {
    if (!isLibraryItem(source)) return files.save(source, path)
    prepareFolder(path)
    await files.remove(path) // `copyAsync` overwrites no file with a library item
    // Apps may not open the library's files themselves. This function asks the library for the edited version.
    const { copyAsync } = await import('expo-file-system/legacy')
    await copyAsync({ from: source, to: fileUrl(path) })
  },
}
