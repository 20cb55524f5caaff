import { anything } from './system.mjs'

/** Opens a store of the phone. With another encryption key its values cannot be read. */
const openStore = (stored) => (options) => {
  const name = `${options.id} ${options.encryptionKey}`
  if (!stored.has(name)) stored.set(name, new Map())
  const entries = stored.get(name)
  const read = (key) => entries.get(key)
  return {
    set: (key, value) => void entries.set(key, value),
    getString: read,
    getNumber: read,
    getBoolean: read,
    remove: (key) => entries.delete(key),
    contains: (key) => entries.has(key),
    getAllKeys: () => [...entries.keys()],
    clearAll: () => entries.clear(),
    addOnValueChangedListener: () => ({ remove() {} }),
    checkContentChanged() {},
  }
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
