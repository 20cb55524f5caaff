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
  }
}

/** Mocks the native part of the style sheets. Returns the styles as written, for the light theme. */
function createStyles(screen) {
  const insets = { top: 47, bottom: 34, left: 0, right: 0, ime: 0 }
  const device = {
    themeName: 'light',
    colorScheme: 'light',
    hasAdaptiveThemes: true,
    contentSizeCategory: 'Large',
    screen,
    insets,
    pixelRatio: 3,
    fontScale: 1,
    rtl: false,
    isPortrait: true,
    isLandscape: false,
    statusBar: { width: 0, height: insets.top },
    navigationBar: { width: 0, height: 0 },
  }
  let themes = { light: {} }
  const runtime = {
    ...device,
    miniRuntime: device,
    getTheme: (name = 'light') => themes[name],
    updateTheme: (name, change) => {
      themes[name] = change(themes[name])
    },
    setTheme() {},
    createHybridStatusBar: () => ({ ...device.statusBar, setHidden() {}, setStyle() {} }),
    createHybridNavigationBar: () => ({ ...device.navigationBar, setHidden() {} }),
    nativeSetRootViewBackgroundColor() {},
    setImmersiveModeNative() {},
  }
  const sheet = {
    hairlineWidth: 0.33,
    init() {},
    addChangeListener: () => () => {},
    configure: (options) => {
      themes = options.themes
    },
    create(source) {
      const styles = { ...(typeof source === 'function' ? source(themes.light, device) : source) }
      for (const style of Object.values(styles)) {
        if (style && typeof style === 'object')
          Object.defineProperty(style, 'unistyles_x', { value: 1, configurable: true })
      }
      styles.useVariants = () => styles
      return styles
    },
  }
  const shadows = {
    link() {},
    unlink() {},
    suspend() {},
    flush() {},
    setScopedTheme() {},
    getScopedTheme() {},
  }
  return { UnistylesRuntime: runtime, UnistylesStyleSheet: sheet, UnistylesShadowRegistry: shadows }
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
export function createNitro(screen, stored) {
  const known = {
    ...createStyles(screen),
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
