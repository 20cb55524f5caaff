import { Image } from 'expo-image'
import { Platform } from 'react-native'
import type { ImageCache } from './types'

export const imageCache: ImageCache = {
  // On Android, images of the app bundle have no URL that `prefetch` could load.
  fetchAhead: async (addresses) => Platform.OS === 'ios' && Image.prefetch(addresses),
  clearMemory: () => Image.clearMemoryCache(),
  clearDisk: () => Image.clearDiskCache(),
}
