import { applySnapshot, getSnapshot, types } from 'mobx-state-tree'
import { UserServices } from '@/features/profiles'
import { navigate } from '@/foundation/navigation/navigationService'
import { checkNotificationPermission } from '@/foundation/permissions/permissions'
import { endSession } from '@/foundation/state/session'
import { appStorage } from '@/foundation/storage/appStorage'
import { withLocalBackend } from '@/foundation/testing/localBackend'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { NotificationApi_V2 } from '../api/NotificationApi_V2'
import { NotificationServices } from '../services/NotificationServices'
import { NotificationStore } from './NotificationStore'

jest.mock('@/foundation/navigation/navigationService', () => ({ navigate: jest.fn() }))
jest.mock('@/foundation/permissions/permissions', () => ({ checkNotificationPermission: jest.fn() }))
jest.mock('@/overlays/hosts/calls', () => ({ showBottomSheet: jest.fn() }))

const backend = withLocalBackend()
const LIST = '/features/v2/social/notification/list'

let store: typeof NotificationStore.Type
beforeEach(async () => {
  const profile = { userId: await backend.signIn('linh.nguyen'), userWallId: 'wall' }
  const Root = types.model({ notificationStore: NotificationStore, userStore: types.frozen({ profile }) })
  store = Root.create({ notificationStore: {}, userStore: { profile } }).notificationStore
})
afterEach(() => jest.restoreAllMocks())

const offsets = async () => (await backend.requests(LIST)).map(({ query }) => Number(query.offset))

test('the list loads to its end even if entries are skipped and requests fail', async () => {
  await store.fetchNotifications()
  // Two of 30 entries are skipped: one has an unknown template, one is an expense without a transaction id.
  expect(store.notifications).toHaveLength(28)
  expect(store.totalIndicator).toBe(5)
  expect(store.hasNextPage).toBe(true)

  await backend.fail({ path: LIST, kind: 500, times: 2 })
  await store.fetchMoreNotifications()
  await store.fetchNotifications()
  expect([store.notifications.length, store.totalIndicator, store.hasNextPage]).toEqual([28, 5, true])

  while (store.hasNextPage) await store.fetchMoreNotifications()
  expect(store.notifications).toHaveLength(43)
  expect(await offsets()).toEqual([0, 30, 0, 30, 60])
})

test('notifications that arrive between two pages cause no duplicates', async () => {
  await store.fetchNotifications()
  const { getNotifications } = NotificationApi_V2
  jest
    .spyOn(NotificationApi_V2, 'getNotifications')
    .mockImplementation(({ offset, limit }: any) => getNotifications({ offset: offset - 3, limit }))
  await store.fetchMoreNotifications()
  const ids = store.notifications.map(({ notificationId }) => notificationId)
  expect(ids).toHaveLength(43)
  expect(new Set(ids).size).toBe(43)
})

test('without notifications, the list is empty and has not failed', async () => {
  const answer = { data: { data: { notifications: null, users: null, totalUnseen: 0 } } }
  jest.spyOn(NotificationApi_V2, 'getNotifications').mockResolvedValue(answer as never)
  await store.fetchNotifications()
  expect([store.outcome, store.notifications.length]).toEqual(['loaded', 0])
})

test('notifications are listed newest first, whatever the order of the response', async () => {
  const answer = await NotificationApi_V2.getNotifications({ offset: 0, limit: 30 })
  const page = answer.data.data!
  page.notifications = Object.fromEntries(Object.values(page.notifications).reverse().entries())
  jest.spyOn(NotificationApi_V2, 'getNotifications').mockResolvedValue(answer)
  await store.fetchNotifications()
  const times = store.notifications.map(({ createdTime }) => createdTime)
  expect(times).toHaveLength(28)
  expect(times).toEqual([...times].sort((one, other) => other - one))
})

test('a refresh from the home screen adds new notifications and keeps the loaded pages', async () => {
  await store.fetchNotifications()
  const [newest, ...others] = [...store.notifications]
  while (store.hasNextPage) await store.fetchMoreNotifications()
  const { notificationId } = newest
  applySnapshot(store.notifications, getSnapshot(store.notifications).slice(1))
  await store.fetchTotalIndicator()
  await store.fetchMoreNotifications()
  expect(store.notifications[0].notificationId).toBe(notificationId)
  expect(store.notifications.length).toBeGreaterThan(others.length + 1)
  expect(new Set(store.notifications.map((each) => each.notificationId)).size).toBe(43)
  expect(await offsets()).toEqual([0, 30, 60, 0])
  await store.fetchNotifications()
  expect(store.notifications).toHaveLength(28)
})

test('a count requested before markSeenAll does not restore the badge', async () => {
  await backend.fail({ path: LIST, delay: 200, times: 1 })
  const fetching = store.fetchNotifications()
  await store.markSeenAll()
  await fetching
  expect(store.notifications.length).toBeGreaterThan(0)
  expect(store.totalIndicator).toBe(0)
})

test('responses to requests from before a sign-out are ignored', async () => {
  const fetching = store.fetchNotifications()
  endSession()
  store.reset()
  const next = store.fetchNotifications()
  await fetching
  expect(store.notifications).toHaveLength(0)
  await next
  expect(store.notifications.length).toBeGreaterThan(0)
})

const record = {
  notificationId: 'n1',
  templateId: 'COMMENT',
  userName: 'Lan',
  objectId: '77',
  fromGroupId: 'g1',
  groupName: null,
  customData: {},
  isViewed: false,
  createdTime: 0,
  totalLike: 0,
  totalComment: 0,
  content: {},
}
const show = async (...records: Partial<typeof record>[]) => {
  const data = records.map((fields, i) => ({ ...record, notificationId: `n${i}`, ...fields }))
  jest
    .spyOn(NotificationServices, 'fetchNotification')
    .mockResolvedValue({ data, received: data.length, totalIndicator: 0 })
  await store.fetchNotifications()
  return store.notifications
}

test('notifications are grouped by local day, and all after an older one count as older', async () => {
  const midnight = new Date().setHours(0, 0, 0, 0)
  const yesterday = new Date(midnight).setDate(new Date(midnight).getDate() - 1)
  await show(
    { createdTime: midnight },
    { createdTime: midnight - 1 },
    { createdTime: yesterday - 1 },
    { createdTime: midnight },
  )
  expect(store.notificationSections.map(({ title, data }) => [title, data.length])).toEqual([
    ['Today', 1],
    ['Yesterday', 1],
    ['Others', 2],
  ])
})

const owner = { userId: 'u2', domain: 'lan', displayName: 'Lan', userWallId: 'w2' }

test.each<[Partial<typeof record> & { owner?: object }, unknown[] | undefined, unknown[] | undefined]>([
  [
    { templateId: 'ANNIVERSARY' },
    ['postDetail', { id: '77' }],
    ['postDetail', { id: '77', seeComment: true }],
  ],
  [{ templateId: 'REQUESTLEAVE' }, ['taskDetail', { id: '77' }], undefined],
  [{ templateId: 'SUBMITFAILED' }, ['requestDetail', { id: '77' }], undefined],
  [{ templateId: 'EXPENSE_EXPIRED' }, ['transactionDetail', { id: 77 }], undefined],
  [{ templateId: 'CHANGEROLE' }, ['groupDetail', { id: 'g1' }], undefined],
  [{ templateId: 'CHANGEROLE', fromGroupId: null! }, undefined, undefined],
  [{ templateId: 'COMMENT', objectId: null! }, undefined, undefined],
  [
    { templateId: 'CONNECTION', customData: { domainFromUser: 'lan.tran' }, owner },
    ['userDetail', { domain: 'lan.tran' }],
    ['userDetail', { domain: 'lan', autoConnect: true }],
  ],
  [
    { templateId: 'CONNECTION', customData: { isConnectTogether: 'true' }, owner },
    undefined,
    [
      'createFeed',
      {
        group: { id: 'w2', name: 'Lan', createdUserId: 'u2', categoryId: 4 },
        enableSelectDestination: false,
      },
    ],
  ],
])('%j opens %j, and its button %j', async (fields, target, action) => {
  const opened = jest.mocked(navigate).mock
  const [notification] = await show(fields)
  opened.calls.length = 0
  store.onPressNotification(notification)
  expect(opened.calls[0]).toEqual(target)
  opened.calls.length = 0
  store.onActionNotification(notification)
  expect(opened.calls[0]).toEqual(action)
  await new Promise(setImmediate)
})

test('an opened notification is marked as viewed and stays so after a refresh', async () => {
  await store.fetchNotifications()
  const [first] = store.notifications
  expect(first.isViewed).toBe(false)
  await store.viewNotification(first.notificationId)
  expect(first.isViewed).toBe(true)
  await store.fetchNotifications()
  expect(store.notifications[0].isViewed).toBe(true)
})

test('a notification opened while the list is loading stays viewed', async () => {
  const [{ notificationId }] = await show({})
  const answer = await NotificationServices.fetchNotification({} as never)
  let arrive = (_: typeof answer) => {}
  jest
    .mocked(NotificationServices.fetchNotification)
    .mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)))
  const fetching = store.fetchNotifications()
  await store.viewNotification(notificationId)
  arrive(answer)
  await fetching
  expect(store.notifications[0].isViewed).toBe(true)
})

test('a connection notification changes its text after the user connects back', async () => {
  await store.fetchNotifications()
  const asks = () =>
    store.notifications.filter((each) => each.templateId === 'CONNECTION' && !each.isConnectTogether)
  const [notification] = asks()
  const userId = notification.fromUser!.userId
  await store.followConnection({ userId, isConnect: true })
  expect(asks()).not.toContain(notification)
  expect(notification.content.en?.message).toContain('has connected back with you')

  await UserServices.connectUserSocial({ targetUserId: userId, status: true })
  await store.fetchNotifications()
  expect(asks().some(({ fromUser }) => fromUser?.userId === userId)).toBe(false)
})

test('a user who has refused notifications is reminded at most once a day', async () => {
  const DAY = 86_400_000
  jest.useFakeTimers({ now: 10 * DAY })
  globalThis.requestAnimationFrame = ((work: () => void) => setTimeout(work)) as never
  const allowed = jest.mocked(checkNotificationPermission)
  const remindedWhen = async (isAllowed: boolean, wait: number) => {
    jest.mocked(showBottomSheet).mockClear()
    jest.setSystemTime(Date.now() + wait)
    allowed.mockResolvedValue(isAllowed)
    await store.checkNotificationPermission(() => true)
    jest.runAllTimers()
    return jest.mocked(showBottomSheet).mock.calls.length > 0
  }
  appStorage.removeItem('@NOTIFY_CHECK_TIME_STAMP')
  expect(await remindedWhen(true, 0)).toBe(false)
  expect(await remindedWhen(false, 0)).toBe(true)
  expect(await remindedWhen(false, DAY)).toBe(false)
  expect(await remindedWhen(false, 1)).toBe(true)
  jest.useRealTimers()
})
