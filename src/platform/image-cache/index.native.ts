import { Image } from 'expo-image'
import type { ImageCache } from './types'

export const imageCache: ImageCache = {
  fetchAhead: (addresses) => Image.prefetch(addresses),
  clearMemory: () => Image.clearMemoryCache(),
  clearDisk: () => Image.clearDiskCache(),
}
