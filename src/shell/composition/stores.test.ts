import { applySnapshot } from 'mobx-state-tree'
import { AppState } from 'react-native'
import type { UserRecord } from '@/features/profiles/model/UserModel'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { ConfigServices } from '@/foundation/personalization/ConfigServices'
import { queryClient } from '@/foundation/query/queryClient'
import { appStorage } from '@/foundation/storage/appStorage'
import { localPath } from '@/overlays/files/localPath'
import { crashReporter } from '@/platform/crash'
import { files } from '@/platform/files'
import { network } from '@/platform/network'
import { createRoot } from './stores'

// Creating the root store requests the remote settings at once.
jest.mock('@/platform/remote-settings', () => ({
  remoteSettings: {
    fetchAndActivate: () => Promise.reject(new Error('offline')),
    getString: () => '',
    getBoolean: () => false,
  },
}))

jest.mock('expo-document-picker', () => ({}))

const person = {
  userId: 'u1',
  domain: 'lan',
  displayName: 'Lan',
  isNewUser: false,
  isActive: true,
} as UserRecord
const CACHE = '@CONFIG_STORE_CACHE'

beforeEach(() => {
  jest.restoreAllMocks()
  appStorage.clearStorage()
})

test('stores that observe the connection, updates and settings are created with the root store', () => {
  const connection = jest.spyOn(network, 'subscribe')
  const returns = jest.spyOn(AppState, 'addEventListener')
  const settings = jest.spyOn(appStorage, 'getObject')
  createRoot()
  expect(connection).toHaveBeenCalled()
  expect(returns).toHaveBeenCalled()
  expect(settings).toHaveBeenCalledWith(CACHE)
})

test('an expired sign-in removes what belongs to the user, even when a step fails', () => {
  const { root } = createRoot()
  appStorage.saveAuthKey('@TOKEN', 'secret')
  root.userStore.updateProfile(person)
  queryClient.setQueryData(['Feed', 'news'], [])
  const recordError = jest.spyOn(crashReporter, 'recordError').mockImplementation(() => undefined)
  jest.spyOn(root.authStore, 'reset' as never).mockImplementation(() => {
    throw new Error('broken')
  })

  MyEventEmitter.emit('serverUnAuthorized')
  expect(recordError).toHaveBeenCalledWith(new Error('broken'))
  expect(root.authStore.appState).toBe('unauthorized')
  expect(appStorage.getAuthKey('@TOKEN')).toBe('')
  expect(queryClient.getQueryData(['Feed', 'news'])).toBeUndefined()
})

test('a sign-out removes stored data, files and pending mutations of the user', async () => {
  const { root } = createRoot()
  root.userStore.updateProfile(person)
  root.configStore.setConfigData({ logo: { name: 'Former company' } })
  const recent = [{ key: 'salary' }]
  applySnapshot(root.globalSearchStore, { recentData: { all: { id: 'all', data: recent } } })
  const address = 'https://a.vn/payslip.pdf'
  const kept = localPath(
    root.fileDownloadStore.entryOf({ hashId: address, url: address, fileName: 'payslip.pdf' }),
  )
  await files.write(kept, 'secret')
  let answer = () => {}
  const tell = jest.fn()
  void queryClient
    .getMutationCache()
    .build(queryClient, { mutationFn: () => new Promise<void>((done) => (answer = done)), onSuccess: tell })
    .execute(undefined)
  await new Promise(setImmediate)

  root.authStore.logout()
  answer()
  await new Promise(setImmediate)
  expect(tell).not.toHaveBeenCalled()
  expect(root.fileDownloadStore.files.size).toBe(0)
  expect(await files.fileExists(kept)).toBe(false)
  expect(root.userStore.selfUserId).toBeUndefined()
  expect(root.configStore.logo).toBeNull()
  expect(root.globalSearchStore.recentData.get('all')?.data).toEqual([])
})

test('a personalization loaded when the app returns is applied at its next return', async () => {
  const listeners: ((state: any) => void)[] = []
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.push(listener)
    return { remove: () => undefined } as any
  })
  jest.spyOn(ConfigServices, 'fetchConfig').mockResolvedValue({ logo: { name: 'new' } })
  appStorage.saveObject(CACHE, { logo: { name: 'old' } })
  appStorage.saveAuthKey('@USERID', 'u1')
  const { root } = createRoot()
  root.userStore.updateProfile(person)
  root.authStore.userAuthorized()

  for (const shown of ['old', 'new']) {
    for (const state of ['background', 'active']) for (const listener of [...listeners]) listener(state)
    expect(root.configStore.logo?.name).toBe(shown)
    await new Promise(setImmediate)
  }
})
