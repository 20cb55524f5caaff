import { navigate } from '@/foundation/navigation/navigationService'
import type { RouteName } from '@/foundation/navigation/routeParams'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'
import { queryClient } from '@/foundation/query/queryClient'
import type { PushData } from '@/platform/push'
import { forAll, ENotificationTemplate as T, templateGroups } from '../model/ENotificationTemplate'
import type { NotificationItem } from '../model/NotificationModel'

export type Target = [route: RouteName, params: any]

/** Lists to refetch when a target opens: they stay mounted and may not contain a new record yet. */
const LISTS: Partial<Record<RouteName, readonly unknown[]>> = {
  taskDetail: workQueryKeys.myTasks._def,
  requestDetail: workQueryKeys.myForms._def,
}

/** Opens the target and refetches its outdated data, also if the screen is already open. */
export function openTarget([route, params]: Target) {
  navigate(route, params)
  const [id] = Object.values(params).map(String)
  void queryClient.invalidateQueries({ predicate: ({ queryKey }) => queryKey.includes(id) })
  const list = LISTS[route]
  if (list) void queryClient.invalidateQueries({ queryKey: list })
}

type FindTarget<From> = (from: From) => Target | undefined

/** The given screen with the notification's object. Without an `objectId` there is no target. */
const toObject =
  (route: RouteName): FindTarget<NotificationItem> =>
  ({ objectId }) =>
    objectId ? [route, { id: objectId }] : undefined

const toPerson = (domain: string | undefined): Target | undefined =>
  domain ? ['userDetail', { domain }] : undefined

const inList = new Map<string, FindTarget<NotificationItem>>([
  ...forAll(templateGroups.social, toObject('postDetail')),
  ...forAll(templateGroups.requestOutcome, toObject('requestDetail')),
  ...forAll(templateGroups.waitingTask, toObject('taskDetail')),
  ...forAll(templateGroups.expense, ({ objectId }: NotificationItem): Target | undefined =>
    objectId ? ['transactionDetail', { id: Number(objectId) }] : undefined,
  ),
  [T.connection, ({ customData }) => toPerson(customData?.domainFromUser)],
  [T.changeRole, ({ fromGroupId }) => (fromGroupId ? ['groupDetail', { id: fromGroupId }] : undefined)],
])

/** The screen that a notification of the list leads to, if any. */
export const listTarget = (notification: NotificationItem) =>
  inList.get(notification.templateId)?.(notification)

/** Reads the text `{name=value, other=value}`. */
const readCustomData = (text: string): Record<string, string | undefined> =>
  Object.fromEntries(
    text
      .replace(/^\{|\}$/g, '')
      .split(', ')
      .map((pair) => [pair.split('=', 1)[0], pair.slice(pair.indexOf('=') + 1)]),
  )

const byObject =
  (route: RouteName): FindTarget<PushData> =>
  ({ objectId }) => [route, { id: objectId }]

const pushed = new Map<string, FindTarget<PushData>>([
  ...forAll(templateGroups.social, byObject('postDetail')),
  ...forAll(templateGroups.requestOutcome, byObject('requestDetail')),
  ...forAll(templateGroups.waitingTask, byObject('taskDetail')),
  ...forAll(
    templateGroups.expense,
    ({ objectId }: PushData): Target => ['transactionDetail', { id: Number(objectId) }],
  ),
  [T.changeRole, byObject('groupDetail')],
  [
    T.connection,
    ({ customData = '', domainFromUser }) =>
      toPerson(readCustomData(customData).domainFromUser || domainFromUser),
  ],
])

/** The screen that a tapped push message leads to, if any. */
export const pushTarget = (data: PushData) => pushed.get(data.templateId)?.(data)
