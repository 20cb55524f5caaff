import { appStorage } from '@/foundation/storage/appStorage'
import { ConfigApi } from './ConfigApi'
import { ConfigStore, type PersonalizationPayload } from './ConfigStore'
import { followPersonalTheme } from './followPersonalTheme'

jest.mock('./ConfigApi', () => ({ ConfigApi: { fetchConfig: jest.fn() } }))

const CACHE = '@CONFIG_STORE_CACHE'
const logo = (name: string): PersonalizationPayload => ({ logo: { name } })
const answer = (payload: unknown) => jest.mocked(ConfigApi.fetchConfig).mockResolvedValueOnce(payload as any)

beforeEach(() => {
  appStorage.clearStorage()
  appStorage.saveAuthKey('@USERID', 'u1')
})

test.each([
  ['nothing cached: applied at once', undefined, false, 'new', 'new'],
  ['something cached: waits in the cache', logo('old'), false, undefined, 'new'],
  ['forced: applied at once', logo('old'), true, 'new', 'new'],
])('fetchConfig: %s', async (_name, cached, force, applied, stored) => {
  if (cached) appStorage.saveObject(CACHE, cached)
  answer(logo('new'))
  const store = ConfigStore.create()
  await store.fetchConfig(force)
  expect(store.logo?.name).toBe(applied)
  expect(appStorage.getObject(CACHE)).toEqual(logo(stored))
  expect(store.isLoading).toBe(false)
})

test.each([
  ['fails', () => jest.mocked(ConfigApi.fetchConfig).mockRejectedValueOnce(new Error('offline'))],
  ['arrives when nobody is signed in', () => [appStorage.removeItem('@USERID'), answer(logo('new'))]],
  [
    'was asked for by the former user',
    () =>
      jest.mocked(ConfigApi.fetchConfig).mockImplementationOnce(async () => {
        appStorage.saveAuthKey('@USERID', 'u2')
        return logo('new')
      }),
  ],
])('fetchConfig changes nothing if the response %s', async (_name, arrange) => {
  arrange()
  const store = ConfigStore.create()
  await store.fetchConfig(true)
  expect(store.logo).toBeNull()
  expect(appStorage.getObject(CACHE)).toBeUndefined()
})

test('setConfigData keeps a part whose new data is missing or invalid', () => {
  const store = ConfigStore.create({ menu: { menuItems: [{ key: 'home' }] } })
  store.setConfigData({ logo: { name: 7 }, theme: { name: 'Blue' } } as any)
  expect(store).toMatchObject({ logo: null, theme: { name: 'Blue' }, menu: { menuItems: [{ key: 'home' }] } })
})

test('setConfigData accepts a menu entry without translations', () => {
  const store = ConfigStore.create()
  store.setConfigData({ menu: { menuItems: [{ key: 'home', translations: null }] } })
  expect(store.menu?.menuItems[0].translations).toEqual([])
})

test('followPersonalTheme applies new server colours and keeps them after a reset', () => {
  const store = ConfigStore.create()
  const rewrite = jest.fn()
  followPersonalTheme(store, rewrite)
  expect(rewrite).not.toHaveBeenCalled()

  store.setConfigData({ theme: { colors: { '--ep-primary-6': ' #060606', '--ep-primary-color': '' } } })
  expect(rewrite).toHaveBeenLastCalledWith({ primary_7: '#060606' })

  store.setConfigData({ theme: { name: 'no colours', colors: null } })
  expect(rewrite).toHaveBeenCalledTimes(1)

  store.reset()
  expect(rewrite).toHaveBeenCalledTimes(1)
})
