import { types } from 'mobx-state-tree'
import { AppState } from 'react-native'
import { appStorage } from '@/foundation/storage/appStorage'
import { crashReporter } from '@/platform/crash'
import { persistorConfig, setupRootStore } from './persistence'
import { withSetPropAction } from './withSetPropAction'

let deferred: (() => void)[] = []
jest.mock('@/platform/interactions', () => ({
  runAfterInteractions: (work: () => void) => deferred.push(work),
}))

/** Runs the work that waits for interactions to end, and lets its writes finish. */
const settle = async () => {
  for (const work of deferred.splice(0)) work()
  await new Promise(setImmediate)
}

const Recent = types.model({ id: types.string, data: types.array(types.string) })
const Store = types
  .model({
    totalTaskOpen: 0,
    todayEventQuantity: 0,
    profile: types.maybe(types.frozen()),
    setting: types.optional(types.frozen(), { theme: 'light', currency: 'VND' }),
    recentData: types.optional(types.map(Recent), { all: { id: 'all' }, WIKI: { id: 'WIKI' } }),
  })
  .actions(withSetPropAction)

const Root = types.model(
  Object.fromEntries(persistorConfig.map(({ key }) => [key, types.optional(Store, {})])),
)
const createRoot = () => Root.create() as any

const USER = 'ROOT_STORE_USERSTORE'
const HOME = 'ROOT_STORE_HOMESTORE'

beforeEach(() => {
  jest.restoreAllMocks()
  deferred = []
  appStorage.clearStorage()
})

test('setupRootStore restores the stores in order and writes nothing before the first change', async () => {
  const root = createRoot()
  const load = jest.spyOn(appStorage, 'load')
  await setupRootStore(root)
  await settle()
  expect(load.mock.calls.map(([key]) => key)).toEqual(
    persistorConfig.map(({ key }) => `ROOT_STORE_${key.toUpperCase()}`),
  )
  expect(appStorage.getObject(HOME)).toBeUndefined()
})

test.each([
  ['unlisted fields too', 'HOMESTORE', { todayEventQuantity: 4 }, { todayEventQuantity: 4 }],
  ['stores that are never written', 'WORKSTORE', { totalTaskOpen: 2 }, { totalTaskOpen: 2 }],
  [
    'settings that lack a newer field',
    'USERSTORE',
    { setting: { theme: 'dark' } },
    { setting: { theme: 'dark', currency: 'VND' } },
  ],
  [
    'a map that lacks a newer entry',
    'GLOBALSEARCHSTORE',
    { recentData: { all: { id: 'all', data: ['leave'] } } },
    { recentData: { all: { id: 'all', data: ['leave'] }, WIKI: { id: 'WIKI', data: [] } } },
  ],
])('restores %s', async (_name, key, data, expected) => {
  await appStorage.save(`ROOT_STORE_${key}`, { data })
  const root = createRoot()
  await setupRootStore(root)
  const store = persistorConfig.find((entry) => entry.key.toUpperCase() === key)!.key
  expect(root[store].toJSON()).toMatchObject(expected)
})

test('data of a newer app version is reported and ignored, and the next change replaces it', async () => {
  const recordError = jest.spyOn(crashReporter, 'recordError').mockImplementation(() => undefined)
  const log = jest.spyOn(crashReporter, 'log').mockImplementation(() => undefined)
  const newer = { currentVersion: 2, data: { profile: { userId: 'future' } } }
  await appStorage.save(USER, newer)
  await appStorage.save('ROOT_STORE_WIKISTORE', { currentVersion: 1, data: { totalTaskOpen: 1 } })

  const root = createRoot()
  await setupRootStore(root)
  expect(recordError).toHaveBeenCalledWith(new Error("Don't support downgrade version for userStore: 1 -> 2"))
  expect(log).toHaveBeenCalledWith(USER)
  expect(root.userStore.profile).toBeUndefined()
  expect(root.wikiStore.totalTaskOpen).toBe(1)
  expect(appStorage.getObject(USER)).toEqual(newer)

  root.userStore.setProp('profile', { userId: 'me' })
  await settle()
  expect(appStorage.getObject(USER)).toMatchObject({ currentVersion: 1, data: { profile: { userId: 'me' } } })
})

test('quick changes save the last state, even if it equals the one saved before', async () => {
  const root = createRoot()
  await setupRootStore(root)
  for (const count of [1, 2, 3]) root.homeStore.setProp('totalTaskOpen', count)
  expect(appStorage.getObject(HOME)).toBeUndefined()
  await settle()
  expect(appStorage.getObject(HOME).data.totalTaskOpen).toBe(3)

  root.homeStore.setProp('totalTaskOpen', 4)
  root.homeStore.setProp('totalTaskOpen', 3)
  await settle()
  expect(appStorage.getObject(HOME).data.totalTaskOpen).toBe(3)
})

test('pending changes are saved when the app goes to the background', async () => {
  const listeners: ((state: 'background') => void)[] = []
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.push(listener)
    return { remove: () => undefined } as any
  })
  const root = createRoot()
  await setupRootStore(root)
  root.userStore.setProp('profile', { userId: 'me' })
  for (const listener of listeners) listener('background')
  await new Promise(setImmediate)
  expect(appStorage.getObject(USER).data.profile).toEqual({ userId: 'me' })
})

test('changes of unlisted fields, and changes after unsubscribe, are not saved', async () => {
  const root = createRoot()
  const { unsubscribe } = await setupRootStore(root)
  root.homeStore.setProp('totalTaskOpen', 1)
  await settle()

  const save = jest.spyOn(appStorage, 'save')
  root.homeStore.setProp('todayEventQuantity', 9)
  root.workStore.setProp('totalTaskOpen', 9)
  await settle()
  unsubscribe()
  root.homeStore.setProp('totalTaskOpen', 2)
  await settle()
  expect(save).not.toHaveBeenCalled()
})

test('a failed save leaves no unhandled rejection and the next change is written', async () => {
  const root = createRoot()
  await setupRootStore(root)
  const unhandled = jest.fn()
  process.on('unhandledRejection', unhandled)
  jest.spyOn(appStorage, 'save').mockRejectedValueOnce(new Error('disk full'))
  root.homeStore.setProp('totalTaskOpen', 1)
  await settle()
  root.homeStore.setProp('totalTaskOpen', 2)
  await settle()
  process.off('unhandledRejection', unhandled)
  expect(unhandled).not.toHaveBeenCalled()
  expect(appStorage.getObject(HOME).data.totalTaskOpen).toBe(2)
})
