import { existsSync, readdirSync, readFileSync } from 'node:fs'
import vm from 'node:vm'
import { createExpo, SharedObject } from './expo.mjs'
import { createNitro } from './nitro.mjs'
import { BACKEND, createRequests } from './requests.mjs'
import { wayTo } from './screens.ts'
import { signInAtBackend } from './signIn.mjs'
import { anything, createModules } from './system.mjs'
import { createViews } from './views.mjs'

export const SCREEN = { width: 390, height: 844, insets: { top: 47, left: 0, right: 0, bottom: 34 } }
/** Written by check-bundles.mjs. */
export const BUNDLES = '.cache/phones'
const SETTINGS = { API_BASE_URL: BACKEND, IDENTITY_REDIRECT_URL: 'org.example.zuridor://auth' }
// Waits are counted in looks instead of time: on a busy machine, the app and the looks both take longer.
const LOOK_MS = 20
const MOST_LOOKS = 1000
const QUIET_LOOKS = 6

/** Ends the script with a hint if there are no bundles yet. */
export function needBundles() {
  if (existsSync(BUNDLES)) return
  console.error('There are no bundles yet: run `node scripts/check-bundles.mjs`')
  process.exit(1)
}

function readBundle(os) {
  const folder = `${BUNDLES}/_expo/static/js/${os}`
  return readFileSync(`${folder}/${readdirSync(folder)[0]}`, 'utf8')
}

/**
 * Runs the bundle of a phone build in a VM context with only the globals that a phone has. Native code is
 * mocked, so gestures and the system's own views cannot be tested, but exceptions in the bundle are reported.
 * `stored` is a map for the values that the app keeps on the phone.
 */
export function startApp({ os, backend, settings, hasFirebase = true, openingLink, stored = new Map() }) {
  const errors = []
  const report = (message, stack = []) => {
    const lines = message.split('\n').slice(0, 12) // cuts off React's long component stack
    const place = stack.slice(0, 6).map(({ methodName, lineNumber }) => `    ${methodName} ${lineNumber}`)
    errors.push([...lines, ...place].join('\n'))
  }
  const callable = {}
  const emit = (name, event) => callable.RCTDeviceEventEmitter().emit(name, event)

  const views = createViews(SCREEN, emit)
  const requests = createRequests(backend, emit, { SharedObject })
  const modules = createModules({
    os,
    screen: SCREEN,
    hasFirebase,
    openingLink,
    networking: requests.networking,
    follow: views.follow,
    report,
  })
  const previewed = []
  const connection = { isConnected: true, listeners: new Set() }
  modules.know('FileViewerTurbo', { open: async (path) => void previewed.push(path) })
  modules.know('RNAppAuth', { authorize: (...request) => signInAtBackend(backend, request) })

  const phone = {
    console: { ...console, log() {}, info() {}, warn() {} },
    setTimeout,
    clearTimeout,
    setInterval,
    clearInterval,
    setImmediate,
    queueMicrotask,
    performance: { now: () => performance.now() },
    requestAnimationFrame: (work) => setTimeout(() => work(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    TextEncoder,
    atob,
    btoa,
    HermesInternal: {
      hasPromise: () => true,
      getRuntimeProperties: () => ({}),
      enablePromiseRejectionTracker() {},
    },
    __turboModuleProxy: modules.get,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => modules.get(name), has: () => true }),
    nativeFabricUIManager: views.manager,
    nativeLoggingHook() {},
    nativePerformanceNow: () => performance.now(),
    __workletsModuleProxy: anything('worklets'),
    __reanimatedModuleProxy: anything('reanimated'),
    _WORKLET: false,
    NitroModulesProxy: createNitro(stored),
    expo: createExpo({
      os,
      settings: { ...SETTINGS, ...settings },
      locale: 'en-US',
      expoFetch: requests.expoFetch,
      stored,
      connection,
    }),
    RN$Bridgeless: true,
    RN$enableMicrotasksInReactNative: true,
    RN$isRuntimeReady: () => true,
    RN$registerCallableModule: (name, create) => {
      callable[name] = create
    },
    RN$registerExceptionListener() {},
    RN$LegacyInterop_UIManager_getConstants: () => ({ RNSScreen: {} }),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
  }
  Object.assign(phone, { global: phone, window: phone, self: phone })
  const world = vm.createContext(phone)
  // Created inside the context, because the bundle recognizes only plain objects that were created there.
  phone.NitroModulesProxy.box = vm.runInContext('(value) => ({ unbox: () => value })', world)

  process.on('unhandledRejection', (error) => errors.push(`Nobody caught: ${error?.stack ?? error}`))
  process.on('uncaughtException', (error) => errors.push(`Thrown: ${error?.stack ?? error}`))
  vm.runInContext(readBundle(os), world, { filename: `${os}.js` })
  phone.RN$AppRegistry.runApplication('main', { rootTag: 11, initialProps: {}, fabric: true }, 0)

  /** Waits until `isSo` returns true. Throws after a timeout, or as soon as the app reports an exception. */
  async function until(isSo, what) {
    for (let looks = 0; errors.length === 0 && !isSo(); looks++) {
      if (looks === MOST_LOOKS) {
        throw new Error(`${what}. On screen: ${views.texts().join(' | ').slice(-600)}`)
      }
      await new Promise((resolve) => setTimeout(resolve, LOOK_MS))
    }
    if (errors.length > 0) throw new Error(errors.splice(0).join('\n  '))
  }

  /**
   * Waits until no request is pending and enough looks have found nothing new. They need not follow each other,
   * because on a busy machine a countdown may render at every third look.
   */
  async function rest() {
    let quietLooks = 0
    let last
    const isQuiet = () => {
      if (!requests.isIdle()) quietLooks = 0
      else if (views.rendered() === last) quietLooks++
      last = views.rendered()
      return quietLooks === QUIET_LOOKS
    }
    await until(isQuiet, 'The screen does not come to rest')
  }

  const reaches = (name) => until(() => views.routesInFront().includes(name), `"${name}" does not open`)

  return {
    drawing: views.drawing,
    squeezed: views.squeezed,
    texts: views.texts,
    press: views.press,
    type: views.type,
    tell: views.tell,
    until,
    rest,
    shows: (text) =>
      until(() => views.texts().some((each) => each.includes(text)), `"${text}" does not show`),
    hides: (text) =>
      until(() => !views.texts().some((each) => each.includes(text)), `"${text}" does not go away`),
    async open(name, params) {
      const [route, routeParams] = wayTo(name, params)
      const root = views.rootNavigation()
      root.reset({ routes: [{ name: 'bottomTab' }] }) // else the pages of earlier tabs would stay
      root.navigate(route, routeParams)
      await reaches(name)
      await rest()
    },
    async openSheet(name, props) {
      const host = views.sheetHost()
      host.show(name, { props })
      await until(() => host.isOpen, 'It does not open')
      await rest()
    },
    reaches,
    followLink: (url) => emit('url', { url }),
    goBack: () => views.rootNavigation().goBack(),
    /** Puts the app into the background. There, the system says that there is no connection. */
    leave() {
      emit('appStateDidChange', { app_state: 'background' })
      connection.isConnected = false
      for (const tell of connection.listeners) tell({ isConnected: false })
    },
    /** Puts the app in front again. The connection is back, but as on Android, no event says so. */
    comeBack() {
      connection.isConnected = true
      emit('appStateDidChange', { app_state: 'active' })
    },
    /** Files that were handed to the system's viewer. */
    previewed,
  }
}
