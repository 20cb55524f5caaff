import { UserServices } from '@/features/profiles'
import { navigate } from '@/foundation/navigation/navigationService'
import { handleNotificationPermission } from '@/foundation/permissions/permissions'
import { appStorage } from '@/foundation/storage/appStorage'
import { crashReporter } from '@/platform/crash'
import { push } from '@/platform/push'
import { NotificationServices } from './NotificationServices'
import { configNotification, onPressNotification } from './pushMessaging'

jest.mock('@/features/profiles', () => ({ UserServices: { registerNotificationToken: jest.fn() } }))
jest.mock('@/foundation/navigation/navigationService', () => ({ navigate: jest.fn() }))
jest.mock('@/foundation/permissions/permissions', () => ({
  checkNotificationPermission: jest.fn(async () => true),
  handleNotificationPermission: jest.fn(),
}))

const register = jest.mocked(UserServices.registerNotificationToken)
const allowed = jest.mocked(handleNotificationPermission)

beforeEach(() => {
  jest.clearAllMocks()
  jest.spyOn(crashReporter, 'recordError').mockImplementation(() => undefined)
  jest.spyOn(NotificationServices, 'viewNotification').mockResolvedValue(true)
})

test.each([
  [{ templateId: 'COMMENT', objectId: 'p1' }, ['postDetail', { id: 'p1' }]],
  [{ templateId: 'NEWTASK', objectId: 't1' }, ['taskDetail', { id: 't1' }]],
  [{ templateId: 'CARRIER_PICKED_UP', objectId: 'r1' }, ['requestDetail', { id: 'r1' }]],
  [{ templateId: 'CHANGEROLE', objectId: 'g1' }, ['groupDetail', { id: 'g1' }]],
  [{ templateId: 'EXPENSE_APPROVAL', objectId: '77' }, ['transactionDetail', { id: 77 }]],
  [{ templateId: 'CONNECTION', domainFromUser: 'lan.tran' }, ['userDetail', { domain: 'lan.tran' }]],
  [
    { templateId: 'CONNECTION', customData: '{isConnectTogether=true, domainFromUser=lan.tran-2}' },
    ['userDetail', { domain: 'lan.tran-2' }],
  ],
  [
    { templateId: 'CONNECTION', domainFromUser: 'lan', customData: '{note=a=b, isConnectTogether=true}' },
    ['userDetail', { domain: 'lan' }],
  ],
  [{ templateId: 'CONNECTION', customData: '{isConnectTogether=true}' }, undefined],
  [{ templateId: 'REQUESTLEAVE', objectId: 't1' }, ['taskDetail', { id: 't1' }]],
  [{ templateId: 'constructor', objectId: 't1' }, undefined],
])('a tap on %j opens %j', async (data, target) => {
  await onPressNotification({ ...data, notificationId: 'n1' })
  expect(NotificationServices.viewNotification).toHaveBeenCalledWith('n1')
  expect(jest.mocked(navigate).mock.calls).toEqual(target ? [target] : [])
  expect(crashReporter.recordError).not.toHaveBeenCalled()
})

test('a screen that cannot be opened is reported', async () => {
  jest.mocked(navigate).mockImplementationOnce(() => {
    throw new Error('broken')
  })
  await onPressNotification({ templateId: 'COMMENT', objectId: 'p1' })
  expect(crashReporter.recordError).toHaveBeenCalledWith(new Error('broken'))
})

describe('the set-up', () => {
  beforeEach(() => {
    jest.useFakeTimers()
    appStorage.clearStorage()
    appStorage.saveAuthKey('@USERID', 'u1')
  })
  afterEach(() => jest.useRealTimers())

  const setUp = async () => {
    const result = configNotification('u1')
    await jest.advanceTimersByTimeAsync(1000)
    return result
  }

  test('registers the push token at each start until the server has accepted it', async () => {
    allowed.mockResolvedValue(true)
    register.mockResolvedValueOnce(false).mockResolvedValue(true)
    for (let start = 0; start < 3; start += 1) expect(await setUp()).toBe(true)
    const registration = [{ token: await push.getToken(), userId: 'u1', isRefreshFcmToken: false }]
    expect(register.mock.calls).toEqual([registration, registration])
  })

  test('leaves push messages on if the token cannot be loaded', async () => {
    allowed.mockResolvedValue(true)
    jest.spyOn(push, 'getToken').mockRejectedValueOnce(new Error('No connection'))
    expect(await setUp()).toBe(true)
  })

  test('registers an empty token if the user refuses the permission', async () => {
    allowed.mockResolvedValue(false)
    expect(await setUp()).toBe(false)
    expect(register).toHaveBeenCalledWith({ token: '', userId: 'u1', isRefreshFcmToken: false })
  })

  test('registers no token if the user signs out in the meantime', async () => {
    allowed.mockImplementation(async () => {
      appStorage.clearStorage()
      return true
    })
    expect(await setUp()).toBe(false)
    expect(register).not.toHaveBeenCalled()
    expect(appStorage.getString('@FCM_TOKEN')).toBeUndefined()
  })
})
