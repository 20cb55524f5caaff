import { imageCache } from '@/platform/image-cache'
import { runAfterInteractions } from '@/platform/interactions'
import { openKeyValueStore } from '@/platform/kv'

export type ImageSize = { width: number; height: number }

const STORE_NAME = '@CACHING_IMAGE_SIZE'
const ASSET_PREFIX = '@CACHING_ASSET_LOCAL_SIZE-'
/** More pictures than people see in a month. */
const MOST_STORED = 5000

// The blob: URL of a picked file is only valid until the page is closed. A data: URL contains the whole picture.
const isLasting = (key: string) => !/^(blob|data):/.test(key)

/** Stores the natural size of every loaded picture, so that later layouts are correct from the start. */
export default class ImageCacheHelper {
  private static shared?: ImageCacheHelper

  static get instance() {
    ImageCacheHelper.shared ??= new ImageCacheHelper()
    return ImageCacheHelper.shared
  }

  /** In-memory cache for all reads. The persistent store is only read at app start. */
  imagesCache: Record<string, ImageSize> = Object.create(null)

  private store = openKeyValueStore(STORE_NAME)

  private constructor() {
    runAfterInteractions(() => this.readStore())
  }

  private readStore() {
    const keys = this.store.getAllKeys()
    // In a browser, the sizes of all pictures ever seen would fill the storage, and nobody could sign in.
    if (keys.length > MOST_STORED) return this.store.clearAll()
    for (const key of keys) {
      const text = this.store.getString(key)
      if (!text) continue
      try {
        const size = JSON.parse(text)
        this.imagesCache[key] ??= size // sizes measured since the app start are newer
      } catch {
        this.store.remove(key)
      }
    }
  }

  hasExisting = (key: string) => key in this.imagesCache

  getItem = (key: string): ImageSize | undefined => this.imagesCache[key]

  setItem(key: string, size: ImageSize) {
    const known = this.imagesCache[key]
    this.imagesCache[key] = size
    if (!isLasting(key) || (known?.width === size.width && known.height === size.height)) return
    requestAnimationFrame(() => {
      try {
        this.store.set(key, JSON.stringify(size))
      } catch {
        // the store is full: the picture is measured again after the next app start
      }
    })
  }

  getAssetLocal = (assetId: number | string) => this.getItem(ASSET_PREFIX + assetId)

  setAssetLocal(assetId: number | string, size: ImageSize) {
    this.setItem(ASSET_PREFIX + assetId, size)
  }

  clearCache() {
    this.imagesCache = Object.create(null)
    void imageCache.clearMemory()
  }
}
