import type { RouteName } from '@/foundation/navigation/routeParams'
import type { PushData } from '@/platform/push'
import { ENotificationTemplate as T, templateGroups } from '../model/ENotificationTemplate'

type Target = [route: RouteName, params: any]
type FindTarget = (data: PushData) => Target | undefined

/** Reads the text `{name=value, other=value}`. Values are words; anything else is refused. */
const readCustomData = (text: string): { domainFromUser?: string } =>
  JSON.parse(text.replace(/(\w+)=(\w+)/g, '"$1":"$2"'))

const byObject =
  (route: RouteName): FindTarget =>
  ({ objectId }) => [route, { id: objectId }]

function sender({ customData, domainFromUser }: PushData): Target | undefined {
  const domain = customData ? readCustomData(customData).domainFromUser : domainFromUser
  return domain ? ['userDetail', { domain }] : undefined
}

const forAll = (templates: readonly string[], find: FindTarget) =>
  templates.map((template): [string, FindTarget] => [template, find])

const targets = new Map<string, FindTarget>([
  ...forAll(templateGroups.social, byObject('postDetail')),
  ...forAll(templateGroups.requestOutcome, byObject('requestDetail')),
  ...forAll([T.NEWTASK, T.DELEGATED_PARCEL, T.ApprovalFailed], byObject('taskDetail')),
  ...forAll(templateGroups.expense, ({ objectId }) => ['transactionDetail', { id: Number(objectId) }]),
  [T.changeRole, byObject('groupDetail')],
  [T.connection, sender],
])

/** The screen that a tapped push message leads to, if any. Throws on custom data that cannot be read. */
export const pushTarget = (data: PushData) => targets.get(data.templateId)?.(data)
