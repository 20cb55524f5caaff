import type { ImageCache } from './types'

/** Browsers manage their image cache themselves. */
export const imageCache: ImageCache = {
  fetchAhead: async (addresses) => {
    for (const address of addresses) new Image().src = address
  },
  clearMemory: async () => {},
  clearDisk: async () => {},
}
