import { when } from 'mobx'
import { getSnapshot } from 'mobx-state-tree'
import { createRootStore, QueryClient } from 'mst-query'
import { navigate } from '@/foundation/navigation/navigationService'
import { queryClient } from '@/foundation/query/queryClient'
import { withLocalBackend } from '@/foundation/testing/localBackend'
import { i18n } from '@/i18n/i18n'
import { cropPicture } from '@/overlays/crop/cropPicture'
import { showSnackBar } from '@/overlays/hosts/calls'
import { crashReporter } from '@/platform/crash'
import { UserApi } from '../api/UserApi'
import { UserServices } from '../services/UserServices'
import { createHrProfileStore } from './HrProfileStore'
import { createUserStore } from './UserStore'

jest.mock('@/platform/crash', () => ({
  crashReporter: { recordError: jest.fn(), log: jest.fn(), setUserId: jest.fn(), setAttributes: jest.fn() },
}))
jest.mock('@/platform/analytics', () => ({
  analytics: { setUserId: jest.fn(), setUserProperty: jest.fn() },
}))
jest.mock('@/overlays/crop/cropPicture', () => ({ cropPicture: jest.fn() }))
jest.mock('@/overlays/hosts/calls', () => ({ showSnackBar: jest.fn() }))
let screen = ''
jest.mock('@/foundation/navigation/navigationService', () => ({
  screenStaysInFront: () => () => true,
  push: jest.fn(),
  navigate: jest.fn((name: string) => {
    screen = name
  }),
  navigationRef: { getCurrentRoute: () => ({ name: screen }) },
}))

const backend = withLocalBackend()

const RootStore = createRootStore({
  userStore: createUserStore(),
  hrProfileStore: createHrProfileStore(),
})

async function start(domain = 'linh.nguyen') {
  const userId = await backend.signIn(domain)
  const { userStore, hrProfileStore } = new QueryClient({ RootStore }).init().rootStore
  userStore.updateProfile((await UserServices.getUserProfileById(userId))!)
  return { userStore, hrProfileStore }
}

beforeEach(async () => {
  jest.clearAllMocks()
  await i18n.changeLanguage('en')
})
afterEach(() => jest.useRealTimers())

describe('UserStore', () => {
  test('keeps a hidden birthday hidden when settings cannot be read', async () => {
    const { userStore } = await start()
    await userStore.postUserSetting({ birthday: 'DO_NOT_SHOW' })
    await backend.fail({ path: '/users/v1/user/getUserSetting', kind: 500, times: 1 })
    await expect(userStore.fetchUserSettings()).rejects.toThrow('User setting not found')
    expect(userStore.setting.birthday).toBe('DO_NOT_SHOW')

    // A new device knows only defaults, and a change of language sends the whole record.
    const elsewhere = (await start()).userStore
    await elsewhere.postUserSetting({ appLang: 'vi' })
    expect(await UserServices.getUserSetting()).toMatchObject({ birthday: 'DO_NOT_SHOW', appLang: 'vi' })

    // Neither device undoes what the other has changed since.
    await userStore.postUserSetting({ fullYear: 'DO_NOT_SHOW' })
    await elsewhere.postUserSetting({ isNotifyBirthday: false })
    expect(await UserServices.getUserSetting()).toMatchObject({ fullYear: 'DO_NOT_SHOW', appLang: 'vi' })
  })

  test('applies a privacy change only once it is saved, a change of language at once', async () => {
    const { userStore } = await start()
    await backend.fail({ path: '/users/v1/user/putUserSetting', kind: 500, times: 1 })
    await userStore.postUserSetting({ fullYear: 'DO_NOT_SHOW' })
    expect(userStore.setting.fullYear).toBe('DAY_YEAR')
    expect(showSnackBar).toHaveBeenCalledWith({ txMessage: 'general.somethingWentWrong' })
    await backend.fail({ path: '/users/v1/user/putUserSetting', kind: 'lost', times: 1 })
    expect(await userStore.postUserSetting({ fullYear: 'DO_NOT_SHOW' })).toBe(true)
    expect(userStore.setting.fullYear).toBe('DO_NOT_SHOW')
    await userStore.postUserSetting({ appLang: 'th' })
    expect(userStore.setting.appLang).toBe('th')
    userStore.reset()
    await userStore.postUserSetting({ fullYear: 'DO_NOT_SHOW' })
    expect(showSnackBar).toHaveBeenCalledTimes(1)
  })

  test('keeps both settings when one is changed while the other is being saved', async () => {
    const { userStore } = await start()
    await userStore.fetchUserSettings()
    await backend.fail({ path: '/users/v1/user/putUserSetting', delay: 100, times: 1 })
    const saves = [{ birthday: 'DO_NOT_SHOW' }, { fullYear: 'ONBOARD_DATE' }] as const
    await Promise.all(saves.map(userStore.postUserSetting))
    const both = { birthday: 'DO_NOT_SHOW', fullYear: 'ONBOARD_DATE' }
    expect(await UserServices.getUserSetting()).toMatchObject(both)
    expect(userStore.setting).toMatchObject(both)
  })

  test('keeps the current value of missing or invalid settings, also in the next save', async () => {
    const { userStore } = await start()
    await userStore.postUserSetting({ fullYear: 'ONBOARD_DATE' })
    const gaps = { birthday: null, isNotifyBirthday: false, fullYear: 'SOME_DAY', appLang: 'vi' }
    const answers = jest.spyOn(UserApi, 'getUserSetting').mockResolvedValue({ data: { data: gaps } } as never)
    await userStore.fetchUserSettings()
    expect(i18n.language).toBe('vi')
    const held = { birthday: 'DAY_MONTH', isNotifyBirthday: false, fullYear: 'ONBOARD_DATE' }
    expect(userStore.setting).toMatchObject(held)
    await userStore.postUserSetting({ appLang: 'th' })
    answers.mockRestore()
    expect(await UserServices.getUserSetting()).toMatchObject({ ...held, appLang: 'th' })
  })

  test('saves the first settings of a user who has none', async () => {
    const { userStore } = await start()
    const answers = jest.spyOn(UserApi, 'getUserSetting').mockResolvedValue({ data: { data: null } } as never)
    expect(await userStore.postUserSetting({ birthday: 'DO_NOT_SHOW' })).toBe(true)
    expect(userStore.isSettingKnown).toBe(true)
    answers.mockRestore()
    expect(await UserServices.getUserSetting()).toMatchObject({
      birthday: 'DO_NOT_SHOW',
      fullYear: 'DAY_YEAR',
    })
  })

  test('does not wait for requests that were sent before sign-out', async () => {
    const { userStore } = await start()
    const answers = jest.spyOn(UserApi, 'getUserSetting').mockReturnValueOnce(new Promise(() => {}))
    void userStore.fetchUserSettings()
    userStore.reset()
    await expect(userStore.fetchUserSettings()).resolves.toBeUndefined()
    answers.mockRestore()
  })

  test('keeps a language that the server refused, and sends it again at the next start', async () => {
    const { userStore } = await start()
    await backend.fail({ path: '/users/v1/user/putUserSetting', kind: 500, times: 1 })
    await i18n.changeLanguage('th')
    await userStore.postUserSetting({ appLang: 'th' })
    expect((await UserServices.getUserSetting())?.appLang).toBe('en')

    const next = (await start()).userStore
    await next.fetchUserSettings()
    expect([i18n.language, next.setting.appLang]).toEqual(['th', 'th'])
    expect((await UserServices.getUserSetting())?.appLang).toBe('th')

    // No unsaved language is left, so a language chosen on another device applies.
    await UserServices.updateUserSetting({ ...getSnapshot(next.setting), appLang: 'vi' })
    await next.fetchUserSettings()
    expect(i18n.language).toBe('vi')
  })

  test.each([
    ['zh_tw', 'zh_tw'],
    ['fr', 'en'],
  ])('with %s as saved language shows the app in %s', async (saved, shown) => {
    const { userStore } = await start()
    await userStore.postUserSetting({ appLang: saved })
    await userStore.fetchUserSettings()
    expect(i18n.language).toBe(shown)
  })

  test('changes and removes pictures only once the server has, also if its response is lost', async () => {
    const { userStore } = await start()
    const before = userStore.avatar
    const path =
      'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg=='
    jest.mocked(cropPicture).mockResolvedValue({ path, mime: 'image/png' })

    await userStore.editAvatarCover({ path, width: 3000, height: 800.4 })
    expect(cropPicture).not.toHaveBeenCalled()

    const posts = ['posts with their authors']
    queryClient.setQueryData(posts, [])
    await userStore.onChangeAvatarAndCover('Avatar')
    await userStore.editAvatarCover({ path, width: 3000, height: 800.4 })
    expect(queryClient.getQueryState(posts)?.isInvalidated).toBe(true)
    queryClient.clear() // timers of the cache would delay the end of the run by minutes
    expect(cropPicture).toHaveBeenCalledWith(expect.objectContaining({ width: 800, height: 800 }))
    expect(userStore.avatar).toMatch(/^http/)
    expect(userStore.avatar).not.toBe(before)

    await backend.fail({ path: '/users/v1/profile/removeAvatar', kind: 'error200', times: 1 })
    await userStore.removeAvatarAndCover('Avatar')
    expect(userStore.avatar).toMatch(/^http/)
    const until = (holds: () => boolean) =>
      new Promise<void>((resolve) => {
        const timer = setInterval(() => holds() && resolve(clearInterval(timer)), 5)
      })
    await until(() => jest.mocked(showSnackBar).mock.calls.length > 0)
    expect(showSnackBar).toHaveBeenCalledWith({ txMessage: 'general.somethingWentWrong' })
    await userStore.removeAvatarAndCover('Cover')
    expect(userStore.profile?.coverPhoto).toBeNull()
    // The picture is removed, but the response is lost.
    await backend.fail({ path: '/users/v1/profile/removeAvatar', kind: 'lost', times: 1 })
    await userStore.removeAvatarAndCover('Avatar')
    await until(() => userStore.avatar === null)
    expect(showSnackBar).toHaveBeenCalledTimes(1)
  })
})

describe('HrProfileStore', () => {
  test('gives access for 15 minutes after a correct code', async () => {
    const { userStore, hrProfileStore: store } = await start()
    store.checkSessionFlow('payroll')
    expect(navigate).toHaveBeenLastCalledWith('authenticatorOTP', { module: 'payroll' })

    await store.verifyOrvexOtpMutation.mutate({ request: { code: '1', module: 'payroll' } })
    expect([store.messageError, store.isValidSession]).toEqual(['profile.wrongOtp', false])

    await store.verifyOrvexOtpMutation.mutate({ request: { code: '246810', module: 'payroll' } })
    expect(navigate).toHaveBeenLastCalledWith('profileStack', { screen: 'payroll' })

    await store.fetchHrProfile(userStore.profile!.code!)
    expect(store.myInfoTemplate[0].data[0].content).toBe(userStore.profile?.personalEmail)
    expect([store.familyInfoTemplate.length, store.totalChildren, store.isMarried]).toEqual([4, 1, true])
    expect(store.accountSectionTemplate).toHaveLength(2)

    jest.useFakeTimers({ now: store.expireTime! - 1 })
    expect(store.isValidSession).toBe(true)
    jest.setSystemTime(store.expireTime!)
    expect(store.isValidSession).toBe(false)
  })

  test('does not open the HR screen after the user has left the code screen', async () => {
    const { hrProfileStore: store } = await start()
    store.checkSessionFlow('payroll')
    const check = store.verifyOrvexOtpMutation.mutate({ request: { code: '246810', module: 'payroll' } })
    screen = 'myTask'
    await check
    expect([store.isValidSession, screen]).toEqual([true, 'myTask'])
  })

  test('ends the access after a failed request, and logs neither key nor response', async () => {
    const { userStore, hrProfileStore: store } = await start()
    store.verifySuccess('stolen-key')
    await store.fetchHrProfile(userStore.profile!.code!)
    expect([store.uuid, store.dataProfile, store.isRefreshing]).toEqual([undefined, undefined, false])
    expect(crashReporter.log).not.toHaveBeenCalled()
    expect(crashReporter.recordError).toHaveBeenCalledWith(
      new Error('/integration/api/hr/profile --- Request failed with status code 403'),
    )
  })

  test('shows an error if no SMS could be requested, and ignores a code check that ends after sign-out', async () => {
    const { userStore, hrProfileStore: store } = await start()
    await backend.fail({ path: '/integration/api/v2/zuridor/auth/sendOTPSMS', kind: 500 })
    store.changeOtpType()
    expect(store.otpType).toBe('SMS')
    await store.resendSMSOtp() // ignored: the first request is still pending
    await when(() => !store.sendOtpMutation.isLoading)
    expect(await backend.requests('/integration/api/v2/zuridor/auth/sendOTPSMS')).toHaveLength(1)
    expect([store.messageError, store.isRunCountDown]).toEqual(['general.somethingWentWrong', false])
    store.changeOtpType()
    expect(store.messageError).toBeUndefined()

    const check = store.verifyOrvexOtpMutation.mutate({ request: { code: '246810' } })
    userStore.reset()
    store.reset()
    await check
    expect(store.uuid).toBeUndefined()
  })
})
