import type { ImageCache } from './types'

/** A browser keeps its pictures itself. */
export const imageCache: ImageCache = {
  fetchAhead: async (addresses) => {
    for (const address of addresses) new Image().src = address
  },
  clearMemory: async () => {},
  clearDisk: async () => {},
}
