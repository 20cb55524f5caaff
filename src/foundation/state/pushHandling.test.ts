import { action, observable } from 'mobx'
import { AppState } from 'react-native'
import { checkNotificationPermission } from '@/foundation/permissions/permissions'
import { startPushHandling } from './pushHandling'

/** The listeners of each kind that are currently subscribed. */
const mockHeld: Record<string, ((payload?: any) => void)[]> = {
  openedApp: [],
  foreground: [],
  local: [],
  tokenRefresh: [],
  appState: [],
}
const mockSubscribe = (kind: string) => (listener: (payload?: any) => void) => {
  const listeners = mockHeld[kind]
  listeners.push(listener)
  return () => void listeners.splice(listeners.indexOf(listener), 1)
}
jest.mock('@/platform/push', () => ({
  push: {
    onOpenedApp: (listener: () => void) => mockSubscribe('openedApp')(listener),
    onMessage: (listener: () => void) => mockSubscribe('foreground')(listener),
    onLocalNotification: (listener: () => void) => mockSubscribe('local')(listener),
    getInitialMessage: async () => ({ data: { templateId: 'launch' } }),
    getInitialNotification: async () => null,
  },
}))
jest.mock('@/foundation/permissions/permissions', () => ({ checkNotificationPermission: jest.fn() }))

const settle = () => new Promise(setImmediate)
const held = () => Object.fromEntries(Object.entries(mockHeld).map(([kind, { length }]) => [kind, length]))
const nothing = { openedApp: 0, foreground: 0, local: 0, tokenRefresh: 0, appState: 0 }
const everything = { openedApp: 1, foreground: 1, local: 1, tokenRefresh: 1, appState: 1 }

function createRoot() {
  const calls = {
    configNotification: jest.fn(async () => true),
    onPressNotification: jest.fn(async () => undefined),
    registerOnTokenRefresh: jest.fn(async () => mockSubscribe('tokenRefresh')(() => undefined)),
  }
  const state = observable({
    appState: 'authenticating',
    isNavigationReady: true,
    selfUserId: 'u1',
    isConfigPermission: true,
  })
  const messaging = {
    ...calls,
    onOpenedAppByPressNotify: jest.fn(),
    onForegroundMessaging: jest.fn(),
    onForegroundNotifee: jest.fn(),
  }
  const notificationStore = {
    get isConfigPermission() {
      return state.isConfigPermission
    },
    updateIsConfigPermission: action((value: boolean) => {
      state.isConfigPermission = value
    }),
  }
  const setAppState = action((appState: string) => {
    state.appState = appState
  })
  const root = { authStore: state, userStore: state, notificationStore } as any
  return { root, messaging, setAppState, ...calls }
}

let stop: () => void
beforeEach(() => {
  for (const listeners of Object.values(mockHeld)) listeners.length = 0
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => ({
    remove: mockSubscribe('appState')(listener as () => void),
  }))
})
afterEach(() => {
  stop()
  expect(held()).toEqual(nothing)
})

test('push handling starts at sign-in with the message that opened the app and stops at sign-out', async () => {
  const { root, messaging, setAppState, onPressNotification } = createRoot()
  stop = startPushHandling(root, messaging)
  await settle()
  expect(held()).toEqual(nothing)

  setAppState('in-app')
  await settle()
  expect(held()).toEqual(everything)
  expect(onPressNotification).toHaveBeenCalledWith({ templateId: 'launch' })

  setAppState('unauthorized')
  expect(held()).toEqual(nothing)
})

test('a sign-out during the setup leaves no push subscription behind', async () => {
  const { root, messaging, setAppState, registerOnTokenRefresh } = createRoot()
  let finish: (() => void) | undefined
  registerOnTokenRefresh.mockImplementationOnce(async () => {
    await new Promise<void>((resolve) => {
      finish = resolve
    })
    return mockSubscribe('tokenRefresh')(() => undefined)
  })
  stop = startPushHandling(root, messaging)
  setAppState('in-app')
  await settle()
  setAppState('unauthorized')
  finish?.()
  await settle()
  expect(held()).toEqual(nothing)
})

test('push handling stops without the permission and resumes once it is granted in the settings', async () => {
  const { root, messaging, setAppState, configNotification } = createRoot()
  const report = (state: string) => mockHeld.appState[0](state)
  const allowed = jest.mocked(checkNotificationPermission)
  configNotification.mockResolvedValueOnce(false)
  stop = startPushHandling(root, messaging)
  setAppState('in-app')
  await settle()
  expect(held()).toEqual({ ...nothing, appState: 1 })

  // The app leaves and returns before the first permission check has finished.
  allowed.mockResolvedValueOnce(false).mockResolvedValueOnce(true)
  report('background')
  report('active')
  await settle()
  expect(held()).toEqual(everything)
  expect(configNotification).toHaveBeenCalledTimes(2)

  allowed.mockClear()
  report('inactive')
  expect(allowed).not.toHaveBeenCalled()

  // The user refuses, signs out, allows notifications in the system settings and signs in again.
  configNotification.mockResolvedValueOnce(false)
  setAppState('unauthorized')
  setAppState('in-app')
  await settle()
  expect(held()).toEqual({ ...nothing, appState: 1 })
  setAppState('unauthorized')
  setAppState('in-app')
  await settle()
  expect(held()).toEqual(everything)
})
