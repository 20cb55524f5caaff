import { anything } from './system.mjs'

/** Like all native objects of Nitro, a store inherits its functions, and they need their `this`. */
class Store extends Map {
  getString(key) {
    return this.get(key)
  }
  getNumber(key) {
    return this.get(key)
  }
  getBoolean(key) {
    return this.get(key)
  }
  remove(key) {
    return this.delete(key)
  }
  contains(key) {
    return this.has(key)
  }
  getAllKeys() {
    return [...this.keys()]
  }
  clearAll() {
    this.clear()
  }
  addOnValueChangedListener() {
    return { remove() {} }
  }
  checkContentChanged() {}
}

/** Opens a store of the phone. With another encryption key its values cannot be read. */
const openStore = (stored) => (options) => {
  const name = `${options.id} ${options.encryptionKey}`
  if (!stored.has(name)) stored.set(name, new Store())
  return stored.get(name)
}

/** Mocks a front camera whose session never starts. */
const cameras = {
  createDeviceFactory: async () => ({
    cameraDevices: [{ id: 'front', position: 'front', type: 'wide-angle', physicalDevices: [] }],
    getDefaultCamera: (position) => ({ id: position, position, type: 'wide-angle', physicalDevices: [] }),
    addOnCameraDevicesChangedListener: () => ({ remove() {} }),
  }),
  createCameraSession: () => new Promise(() => {}),
  createFrameOutput: () => anything('frames'),
  createPreviewOutput: () => anything('preview'),
  createOrientationManager: () => anything('orientation'),
}

/** Mocks the native objects of the libraries that are built on Nitro Modules. */
export function createNitro(stored) {
  const known = {
    CameraFactory: cameras,
    MMKVFactory: {
      createMMKV: openStore(stored),
      initializeMMKV() {},
      defaultMMKVInstanceId: 'mmkv.default',
    },
  }
  return {
    createHybridObject: (name) => known[name] ?? anything(name),
    hasHybridObject: () => true,
    isHybridObject: () => false,
    hasNativeState: () => false,
    version: '0.37.2',
    buildType: 'release',
  }
}
