import { onlineManager } from '@tanstack/react-query'
import { types } from 'mobx-state-tree'
import { AppState, type AppStateStatus } from 'react-native'
import { navigationRef } from '@/foundation/navigation/navigationService'
import { appStorage } from '@/foundation/storage/appStorage'
import { rootSheetRef, showBottomSheet } from '@/overlays/hosts/calls'
import { showAlert } from '@/platform/alert'
import { taskQueue } from '@/platform/background-task/taskQueue'
import { device } from '@/platform/device'
import { openUrl } from '@/platform/open-url'
import { type UpdatePackage, updates } from '@/platform/updates'
import { createVersionControlStore } from './VersionControlStore'
import { versionStep } from './versionStep'

jest.mock('@/overlays/hosts/calls', () => ({ showBottomSheet: jest.fn(), rootSheetRef: {} }))
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }))
jest.mock('@/platform/open-url', () => ({ openUrl: jest.fn(async () => undefined) }))
jest.mock('@/platform/updates', () => ({
  updates: {
    getRunningPackage: jest.fn(),
    getPendingPackage: jest.fn(),
    checkStore: jest.fn(),
    checkForPackage: jest.fn(),
    sync: jest.fn(),
    restart: jest.fn(),
  },
}))

const service = jest.mocked(updates)
const sheet = jest.mocked(showBottomSheet)
const DAY = 86_400_000
const STORE_URL = 'https://store.test/app'

const mandatory: UpdatePackage = {
  isMandatory: true,
  isPending: false,
  failedInstall: false,
  appVersion: '1.0.0',
  label: 'v7',
}

let settings: Record<string, unknown>
const runningStreams = new Set<string>()

const Root = types
  .model({
    authStore: types.optional(types.model({ appState: 'authenticating' }), {}),
    versionControlStore: createVersionControlStore(),
  })
  .volatile(() => ({
    aiChatbotStore: { runningStreams },
    appSettingsStore: {
      remoteConfigActivated: true,
      getRemoteConfigBoolean: (key: string) => Boolean(settings[key]),
      getRemoteConfigString: (key: string) => String(settings[key]),
    },
  }))
  .actions((self) => ({
    enter(appState: string) {
      self.authStore.appState = appState
    },
  }))

const settle = () => jest.advanceTimersByTimeAsync(0)
let enterState: (state: AppStateStatus) => void
const comeBack = () => enterState('active')

/** Creates the stores as at the start of the app. `enter` triggers the first check for updates. */
function start() {
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    enterState = listener
    return { remove: () => undefined } as ReturnType<typeof AppState.addEventListener>
  })
  const root = Root.create({})
  return { root, store: root.versionControlStore }
}

const offerRelease = (version: string) =>
  service.checkStore.mockResolvedValue({ isNewer: version > '1.0.0', version, releaseNote: 'Faster' })

function offerPackage(offered: UpdatePackage) {
  service.checkForPackage.mockResolvedValue(offered)
  service.sync.mockImplementation(async (_, onStatus) => {
    onStatus('downloading')
    service.checkForPackage.mockResolvedValue(null) // an installed package is not offered again
    onStatus('installed')
  })
}

/** A release whose offer the user has already answered. */
function knowRelease() {
  offerRelease('2.0.0')
  appStorage.saveNumber('@TIMEOUT_LATER_TIME', Date.now())
}

const openSheet = () => {
  rootSheetRef.current = { isOpen: true } as typeof rootSheetRef.current
}
const openPages = (...names: string[]) => {
  const state = { routes: names.map((name) => ({ name })) }
  const getState = () => state
  navigationRef.current = { getState, getRootState: getState } as typeof navigationRef.current
}
let postIsSent = () => {}
const sendPost = () =>
  void taskQueue.add(
    () =>
      new Promise<void>((resolve) => {
        postIsSent = resolve
      }),
  )
const openTabs = () => {
  postIsSent()
  runningStreams.clear()
  rootSheetRef.current = null
  openPages('bottomTab')
}

beforeEach(() => {
  openTabs()
  onlineManager.setOnline(true)
  settings = { required_force_update: false, STORE_URL }
  jest.useFakeTimers({ now: 20 * DAY })
  jest.resetAllMocks()
  jest.mocked(openUrl).mockResolvedValue(undefined)
  appStorage.clearStorage()
  service.getRunningPackage.mockResolvedValue(null)
  service.getPendingPackage.mockResolvedValue(null)
  service.checkForPackage.mockResolvedValue(null)
  offerRelease('1.0.0')
})
afterEach(() => jest.useRealTimers())

test.each([
  ['never answered', true, undefined],
  ['answered just a day ago', false, DAY],
  ['answered more than a day ago', true, DAY + 1],
])('a newer store release, %s: offered %s', async (_, isOffered, age) => {
  if (age) appStorage.saveNumber('@TIMEOUT_LATER_TIME', Date.now() - age)
  offerRelease('2.0.0')
  const { root, store } = start()
  root.enter('in-app')
  await settle()
  expect(store).toMatchObject({ storePackage: { version: '2.0.0' }, isSeenCurrentVersion: false })
  expect(sheet).toHaveBeenCalledTimes(isOffered ? 1 : 0)
})

test('a seen version stays marked as seen until a newer one is found', async () => {
  offerRelease('2.0.0')
  const { root, store } = start()
  root.enter('in-app')
  await settle()
  store.seenCurrentVersion(true)
  for (const [version, isSeen] of [
    ['2.0.0', true],
    ['2.1.0', false],
  ] as const) {
    offerRelease(version)
    comeBack()
    await settle()
    expect(store.isSeenCurrentVersion).toBe(isSeen)
  }
})

test.each([
  ['an offer', 'an open sheet', () => offerRelease('2.0.0'), openSheet],
  ['a restart', 'an open sheet', () => offerPackage(mandatory), openSheet],
  ['an offer', 'the version screen', () => offerRelease('2.0.0'), () => openPages('bottomTab', 'version')],
  ['a restart', 'a new post', () => offerPackage(mandatory), () => openPages('bottomTab', 'createFeed')],
  ['a restart', 'a post that is being sent', () => offerPackage(mandatory), sendPost],
  ['a restart', 'a running answer', () => offerPackage(mandatory), () => void runningStreams.add('a1')],
  [
    'a restart',
    'a new post while the store has a newer release',
    () => {
      offerPackage(mandatory)
      knowRelease()
    },
    () => openPages('bottomTab', 'createFeed'),
  ],
])('%s does not open over %s, but when the app next returns to the tabs', async (_, __, offer, cover) => {
  offer()
  const { root } = start()
  cover()
  root.enter('in-app')
  await settle()
  comeBack()
  await settle()
  expect(sheet).not.toHaveBeenCalled()
  openTabs()
  await settle()
  comeBack()
  await settle()
  expect(sheet).toHaveBeenCalled()
})

test('accepting a release opens the store and stores when the offer was shown', async () => {
  offerRelease('2.0.0')
  const { root } = start()
  root.enter('in-app')
  await settle()
  const offer: any = sheet.mock.lastCall?.[1]?.props
  const openedAt = Date.now()
  await jest.advanceTimersByTimeAsync(5000)
  offer.onConfirm()
  expect(openUrl).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(300)
  expect(openUrl).toHaveBeenCalledWith(STORE_URL)
  expect(appStorage.getNumber('@TIMEOUT_LATER_TIME')).toBe(openedAt)
})

test('no sheet opens before the sign-in', async () => {
  offerRelease('2.0.0')
  const { root, store } = start()
  root.enter('unauthorized')
  await settle()
  expect(store.haveNewUpdate).toBe(true)
  expect(sheet).not.toHaveBeenCalled()
})

test('a mandatory package asks for a restart, but after a store release only at the next return', async () => {
  offerPackage(mandatory)
  const { root, store } = start()
  root.enter('in-app')
  await settle()
  expect(sheet).toHaveBeenCalledWith('codePushUpdate', expect.anything())
  expect(versionStep(store).label).toBe('codePush.restart')

  sheet.mockClear()
  const other = start()
  offerPackage(mandatory)
  knowRelease()
  other.root.enter('in-app')
  await settle()
  expect(other.store).toMatchObject({ storePackage: undefined, isSeenCurrentVersion: false })
  expect(sheet).not.toHaveBeenCalled()
  onlineManager.setOnline(false) // as Android reports it at first
  comeBack()
  expect(sheet).toHaveBeenCalledWith('codePushUpdate', expect.anything())
})

test('a forced update blocks the app, again on each return', async () => {
  settings.required_force_update = true
  const { root } = start()
  root.enter('unauthorized')
  await settle()
  expect(showAlert).toHaveBeenCalledTimes(1)
  expect(service.checkStore).not.toHaveBeenCalled()
  comeBack()
  expect(showAlert).toHaveBeenCalledTimes(1)

  const [, , buttons, options] = jest.mocked(showAlert).mock.calls[0]
  expect([buttons?.length, options?.cancelable]).toEqual([1, false])
  buttons?.[0].onPress?.()
  expect(openUrl).toHaveBeenCalledWith(STORE_URL)
  comeBack()
  expect(showAlert).toHaveBeenCalledTimes(2)
})

test('no forced update without a store URL, and no package check after a failed store check', async () => {
  settings = { required_force_update: true, STORE_URL: '' }
  service.checkStore.mockRejectedValue(new Error('no page'))
  const { root } = start()
  root.enter('in-app')
  await settle()
  expect(showAlert).not.toHaveBeenCalled()
  expect(service.checkStore).toHaveBeenCalled()
  expect(service.checkForPackage).not.toHaveBeenCalled()
})

test('a failed package download can be started again', async () => {
  service.checkForPackage.mockResolvedValue(mandatory)
  service.sync.mockImplementation(async (_, onStatus) => {
    onStatus('downloading')
    throw new Error('lost')
  })
  const { root, store } = start()
  root.enter('in-app')
  await settle()
  expect(service.sync).toHaveBeenCalledTimes(1)
  expect(store.isDownloadingPackage).toBe(false)
  expect(versionStep(store)).toEqual({ label: 'codePush.update', act: store.syncCodePush })
})

test.each([
  ['restarts at a return to the tabs', () => undefined, 1],
  ['does not restart if the return opens a screen of a tab', () => openPages('bottomTab'), 0],
  ['does not restart while a post is being sent', sendPost, 0],
  ['does not restart without a connection', () => onlineManager.setOnline(false), 0],
])('in a new time zone, the app %s', async (_, comesBack, restarts) => {
  jest.spyOn(device, 'hasNewTimeZone').mockReturnValue(true)
  const { root } = start()
  root.enter('in-app')
  enterState('background')
  comesBack()
  comeBack()
  await jest.advanceTimersByTimeAsync(1500)
  expect(service.restart).toHaveBeenCalledTimes(restarts)
})
