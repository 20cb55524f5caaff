import vm from 'node:vm'
import { createExpo, SharedObject } from './expo.mjs'
import { createNitro } from './nitro.mjs'
import { createRequests } from './requests.mjs'
import { wayTo } from './screens.ts'
import { signInAtBackend } from './signIn.mjs'
import { anything, createModules } from './system.mjs'
import { createViews } from './views.mjs'

const SCREEN = { width: 390, height: 844 }
const LONGEST_WAIT_MS = 20_000
const QUIET_MS = 120

/**
 * Runs the bundle of a phone build in a VM context with only the globals that a phone has. Native code is
 * mocked, so layout, gestures and images cannot be tested, but exceptions in the bundle are reported.
 * `stored` is a map for the values that the app keeps on the phone.
 */
export function startApp({ os, script, backend, settings = {}, hasFirebase = true, openingLink, stored }) {
  const errors = []
  const report = (message, stack = []) => {
    const lines = message.split('\n').slice(0, 12) // cuts off React's long component stack
    const place = stack.slice(0, 6).map(({ methodName, lineNumber }) => `    ${methodName} ${lineNumber}`)
    errors.push([...lines, ...place].join('\n'))
  }
  const callable = {}
  const emit = (name, event) => callable.RCTDeviceEventEmitter().emit(name, event)

  const views = createViews(SCREEN)
  const requests = createRequests(backend, emit, { SharedObject })
  const modules = createModules({
    os,
    screen: SCREEN,
    hasFirebase,
    openingLink,
    networking: requests.networking,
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
    expo: createExpo({ os, settings, locale: 'en-US', expoFetch: requests.expoFetch, stored, connection }),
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
  vm.runInContext(script, world, { filename: `${os}.js` })
  phone.RN$AppRegistry.runApplication('main', { rootTag: 11, initialProps: {}, fabric: true }, 0)

  /** Waits until `isSo` returns true. Throws after a timeout, or as soon as the app reports an exception. */
  async function until(isSo, what) {
    const end = Date.now() + LONGEST_WAIT_MS
    while (errors.length === 0 && !isSo()) {
      if (Date.now() > end) throw new Error(`${what}. On screen: ${views.texts().join(' | ').slice(-600)}`)
      await new Promise((resolve) => setTimeout(resolve, 20))
    }
    if (errors.length > 0) throw new Error(errors.splice(0).join('\n  '))
  }

  /** Waits until no request is pending and the screen has stopped changing. */
  async function rest() {
    const start = Date.now()
    const isQuiet = () => requests.isIdle() && Math.min(views.idleFor(), Date.now() - start) > QUIET_MS
    await until(isQuiet, 'The screen does not come to rest')
  }

  const reaches = (name) => until(() => views.routesInFront().includes(name), `"${name}" does not open`)

  return {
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
      if (root.getState().index > 0) root.popToTop()
      root.navigate(route, routeParams)
      await reaches(name)
      await rest()
    },
    async openSheet(name, props) {
      const host = views.sheetHost()
      host.show(name, { props })
      await rest()
      if (!host.isOpen) throw new Error('It does not open')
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
