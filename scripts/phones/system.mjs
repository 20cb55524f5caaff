import { readdirSync, readFileSync } from 'node:fs'

const READ = /^ {2}(?:readonly )?(\w+)\([\s\S]*?\): ?(\w+)/gm

/** Mocks any native value. Calls, constructor calls and most properties return such a mock again. */
export function anything(name) {
  const answer = () => anything(`${name}()`)
  return new Proxy(answer, {
    get(target, key) {
      if (key === Symbol.toPrimitive) return () => 0
      if (key === Symbol.iterator) return function* () {}
      if (key === 'then' || typeof key === 'symbol') return undefined
      if (key === 'length') return 0
      if (key === 'toString' || key === 'valueOf') return () => name
      if (['call', 'apply', 'bind'].includes(key)) return Function.prototype[key].bind(target)
      return key in target && key !== 'name' ? target[key] : anything(`${name}.${key}`)
    },
    set: (target, key, value) => Reflect.set(target, key, value),
    construct: () => anything(`new ${name}`),
  })
}

/** Mocks a native module with the members in `known`. Other members are functions that return mocks. */
const moduleOf = (name, known = {}) =>
  new Proxy(known, {
    get(target, key) {
      if (key in target || typeof key === 'symbol' || key === 'then') return target[key]
      return key === 'getConstants' ? () => target : () => anything(`${name}.${key}`)
    },
    has: () => true,
  })

/** Mocks Firebase's native modules. Their TypeScript declarations tell which functions return a promise. */
function firebaseModules(known) {
  const modules = {}
  const root = 'node_modules/@react-native-firebase'
  for (const folder of readdirSync(root)) {
    for (const file of readdirSync(`${root}/${folder}/specs`)) {
      const name = file.replace(/\.ts$/, '')
      const declared = readFileSync(`${root}/${folder}/specs/${file}`, 'utf8').matchAll(READ)
      const settings = { values: {}, lastFetchStatus: 'success', lastFetchTime: 0 }
      const operations = [...declared].map(([, operation, type]) => [
        operation,
        type === 'Promise' ? async () => ({ result: null, constants: settings }) : () => undefined,
      ])
      const constants = known[name] ?? settings
      modules[name] = { ...Object.fromEntries(operations), ...constants, getConstants: () => constants }
    }
  }
  return modules
}

const FIREBASE_APP = {
  appConfig: { name: '[DEFAULT]', automaticDataCollectionEnabled: true },
  options: { apiKey: 'A', appId: '1:1:ios:1', projectId: 'x', messagingSenderId: '1' },
}

/** Ends every animation at once, except endless ones. `follow` connects a value with the events of a view. */
const animationsWith = (follow) => ({
  queueAndExecuteBatchedOperations: undefined,
  startAnimatingNode(_id, _node, { iterations, toValue }, done) {
    if (iterations !== -1) setTimeout(done, 0, { finished: true, value: toValue })
  },
  addAnimatedEventToView: (view, _event, { animatedValueTag, nativeEventPath }) =>
    follow(view, nativeEventPath[0], animatedValueTag),
})

/** Mocks React Native's native modules. */
export function createModules({ os, screen, hasFirebase, openingLink, networking, follow, report }) {
  const { width, height, insets } = screen
  const size = { width, height, scale: 3, fontScale: 1, densityDpi: 480 }
  const pixels = { ...size, width: 3 * width, height: 3 * height }
  const links = { getInitialURL: async () => openingLink ?? null, canOpenURL: async () => true }
  const animations = animationsWith(follow)
  const known = {
    AppState: { initialAppState: 'active' },
    BlobModule: { BLOB_URI_SCHEME: 'blob', BLOB_URI_HOST: null },
    CodePush: {
      codePushInstallModeImmediate: 0,
      codePushInstallModeOnNextRestart: 1,
      codePushInstallModeOnNextResume: 2,
      codePushUpdateStateRunning: 0,
      codePushUpdateStatePending: 1,
      codePushUpdateStateLatest: 2,
      notifyApplicationReady: async () => {},
      getNewStatusReport: async () => null,
      getUpdateMetadata: async () => null,
    },
    DeviceInfo: {
      Dimensions: { window: size, screen: size, windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
      isEdgeToEdge: true,
    },
    ExceptionsManager: { reportException: ({ message, stack }) => report(message, stack) },
    I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_US' },
    IntentAndroid: links,
    LinkingManager: links,
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (work) => setTimeout(work, 1, { didTimeout: false, timeRemaining: () => 10 }),
      cancelIdleCallback: clearTimeout,
    },
    NativeMicrotasksCxx: { queueMicrotask },
    // React Native's default. With `true`, it would not render the values at which animations end.
    NativeReactNativeFeatureFlagsCxx: { cxxNativeAnimatedEnabled: () => false },
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    Networking: networking[os],
    PlatformConstants: {
      isTesting: false,
      reactNativeVersion: { major: 0, minor: 86, patch: 3 },
      osVersion: '18.0',
      systemName: 'iOS',
      interfaceIdiom: 'phone',
      Version: 34,
      Release: '14',
      Model: 'Phone',
      uiMode: 'normal',
    },
    RNCSafeAreaContext: {
      initialWindowMetrics: {
        insets,
        frame: { x: 0, y: 0, width, height },
      },
    },
    SettingsManager: { settings: {} },
    SourceCode: { scriptURL: 'file:///main.jsbundle' },
    StatusBarManager: {
      HEIGHT: 50,
      DEFAULT_BACKGROUND_COLOR: 0,
      // On iPhones, the real one reports an error, because native/status-bar sets the style there.
      setStyle: () => os === 'ios' && report("React Native's StatusBar is mounted"),
    },
    ...firebaseModules({
      NativeRNFBTurboApp: {
        NATIVE_FIREBASE_APPS: hasFirebase ? [FIREBASE_APP] : [],
        FIREBASE_RAW_JSON: '{}',
      },
    }),
  }
  const modules = new Map()
  return {
    know: (name, operations) => void modules.set(name, moduleOf(name, operations)),
    get(name) {
      if (typeof name !== 'string' || ['EXDevLauncher', 'NativeUnimoduleProxy'].includes(name)) return null
      if (!modules.has(name)) modules.set(name, moduleOf(name, known[name]))
      return modules.get(name)
    },
  }
}
