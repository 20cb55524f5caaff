import type { UserRecord } from '@/features/profiles'
import { UserServices } from '@/features/profiles'
import { ConfigServices } from '@/foundation/personalization/ConfigServices'
import { appStorage } from '@/foundation/storage/appStorage'
import { crashReporter } from '@/platform/crash'
import { createRoot } from '@/shell/composition/stores'
import { AuthServices } from './AuthServices'

jest.mock('@/platform/remote-settings', () => ({
  remoteSettings: { fetchAndActivate: () => Promise.reject(new Error('offline')) },
}))
jest.mock('expo-document-picker', () => ({}))

const person = {
  userId: 'u1',
  domain: 'lan',
  displayName: 'Lan',
  isNewUser: false,
  isActive: true,
} as UserRecord
const HOUR = 3_600_000

const settle = () => new Promise(setImmediate)
const profileAnswer = () => jest.spyOn(UserServices, 'getUserProfileById')

beforeEach(() => {
  jest.restoreAllMocks()
  appStorage.clearStorage()
  jest.spyOn(crashReporter, 'recordError').mockImplementation(() => undefined)
  jest.spyOn(ConfigServices, 'fetchConfig').mockResolvedValue(null)
})

const signedIn = { '@TOKEN': 'secret', '@USERID': 'u1', '@TOKEN_EXPIRE_TIME': Date.now() + HOUR }

test.each([
  ['nothing is stored', {}, false, undefined, 'unauthorized', ''],
  [
    'the token is fresh and the person known, whatever the network',
    signedIn,
    true,
    undefined,
    'in-app',
    'secret',
  ],
  ['the person has to be loaded', signedIn, false, person, 'in-app', 'secret'],
  [
    'the server still takes an expired token',
    { ...signedIn, '@TOKEN_EXPIRE_TIME': 1 },
    true,
    person,
    'in-app',
    'secret',
  ],
  [
    'the server rejects an expired token',
    { ...signedIn, '@TOKEN_EXPIRE_TIME': 1 },
    true,
    undefined,
    'unauthorized',
    '',
  ],
  ['an earlier sign-in broke off', { '@TOKEN': 'secret' }, false, person, 'unauthorized', ''],
])('the sign-in state at app start when %s', async (_case, stored, isKnown, answer, appState, token) => {
  for (const [key, value] of Object.entries(stored)) appStorage.saveAuthKey(key, value as string)
  profileAnswer().mockResolvedValue(answer)
  const { root } = createRoot()
  if (isKnown) root.userStore.updateProfile(person)

  root.authStore.middleWareHandler()
  await settle()
  expect(root.authStore.appState).toBe(appState)
  expect(appStorage.getAuthKey('@TOKEN')).toBe(token)
})

test('a profile that arrives after the sign-out is ignored', async () => {
  for (const [key, value] of Object.entries(signedIn)) appStorage.saveAuthKey(key, value)
  let arrive = (_: UserRecord) => {}
  profileAnswer().mockReturnValue(new Promise((resolve) => (arrive = resolve)))
  const { root } = createRoot()
  root.userStore.updateProfile(person)
  root.authStore.middleWareHandler()
  root.authStore.logout()
  arrive(person)
  await settle()
  expect(root.userStore.profile).toBeUndefined()
})

test('a sign-in fails if the profile cannot be loaded, and the next sign-in succeeds', async () => {
  const expireTime = new Date(Date.now() + HOUR).toISOString()
  jest
    .spyOn(AuthServices, 'loginByAzureAccessToken')
    .mockResolvedValue({ userID: 'u1', token: 't', expireTime })
  profileAnswer().mockResolvedValueOnce(undefined).mockResolvedValueOnce(person)
  const { authStore, userStore } = createRoot().root

  await authStore.login({ accessToken: 'a' })
  expect([authStore.appState, authStore.isLogging]).toEqual(['login-failed', false])
  expect(appStorage.getAuthKey('@USERID')).toBe('')

  await authStore.login({ accessToken: 'b' })
  expect([authStore.appState, userStore.selfUserId]).toEqual(['in-app', 'u1'])
  expect(appStorage.getNumber('@TOKEN_EXPIRE_TIME')).toBe(Date.parse(expireTime))
})
