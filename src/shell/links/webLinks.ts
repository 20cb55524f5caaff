import { CommonUtils } from './CommonUtils'
import { readEscapedRecord, readOffice, readRecord } from './payloads'

export type LinkParams = Record<string, string | number | undefined>
export type LinkTarget = { route: string; params?: LinkParams }

type Query = Record<string, string | undefined>

/** Returns undefined if the URL lacks a required parameter. */
type Conversion = (query: Query) => LinkTarget | undefined

const to =
  (route: string, params?: LinkParams): Conversion =>
  () => ({ route, params })

/** Passes the query value `key` as the parameter `name`, which is required. */
const withValue =
  (route: string, key: string, name: string, more?: LinkParams): Conversion =>
  ({ [key]: value }) =>
    value ? { route, params: { [name]: value, ...more } } : undefined

const recordIn = (text: string | undefined) => (text ? readEscapedRecord(text) : undefined)

/** The initial values of the support forms. The portal encodes each value separately. */
const requestForm =
  (route: string, typeKey: string): Conversion =>
  (query) => ({
    route,
    params: {
      cateId: CommonUtils.parseInt(recordIn(query.related)?.categoryid),
      subCateId: CommonUtils.parseInt(recordIn(query.subCate)?.subcategoryid),
      requestTypeId: CommonUtils.parseInt(recordIn(query[typeKey])?.requesttypeid),
    },
  })

const requestForms: Record<string, string> = { leave: 'leave-request-form', wfh: 'wfh-request-form' }

/** Maps pages of the company's web portal to the app paths with the same content. */
export const webLinks: Record<string, Conversion> = {
  '/group/post': ({ data }) => {
    const { ID, thread_id } = data ? readRecord(data) : {}
    const id = thread_id || ID
    return id ? { route: 'feed-detail', params: { id } } : undefined
  },
  '/profile': ({ 'edit-introduction': edits }) => ({
    route: edits === 'true' ? 'my-introduction' : 'user-detail',
  }),
  '/profile/user': ({ domain, 'edit-introduction': edits }) => {
    if (domain) return { route: 'user-detail', params: { domain } }
    return edits === 'true' ? { route: 'my-introduction' } : undefined
  },
  '/form_portal/detail': ({ request = '' }) =>
    Object.hasOwn(requestForms, request) ? { route: requestForms[request] } : undefined,
  '/form_portal/parking-face-access': to('parking-face-access'),
  '/form_portal/send-parcel-form': to('send-parcel-form', { mode: 'add' }),
  '/group': ({ data }) => {
    const id = data && readRecord(data).ReferencesID
    return id ? { route: 'group-detail', params: { id } } : undefined
  },
  '/support-center': to('support-center'),
  '/support-center/support': requestForm('support-center/support-form', 'supportType'),
  '/support-center/feedback': requestForm('support-center/feedback-form', 'feedbackType'),
  '/support-center/my-requests': to('support-center/my-requests'),
  '/support-center/create-request': ({ type, categoryid, subcategoryid, requesttypeid }) => {
    if (!type) return { route: 'support-center' }
    return {
      route: type === 'feedback' ? 'support-center/feedback-form' : 'support-center/support-form',
      params: {
        cateId: CommonUtils.parseInt(categoryid),
        subCateId: CommonUtils.parseInt(subcategoryid),
        requestTypeId: CommonUtils.parseInt(requesttypeid),
      },
    }
  },
  '/support-contact/detail': withValue('contact-detail', 'contactID', 'contactId'),
  '/wiki/category': withValue('wiki/category-detail', 'id', 'id'),
  '/wiki/document': withValue('wiki/document-detail', 'id', 'id'),
  '/me/my_forms/detail': withValue('task-detail', 'taskID', 'id'),
  '/search': withValue('search', 'key', 'searchWord'),
  '/wiki/search': withValue('search', 'key', 'searchWord', { type: 'WIKI' }),
  '/event/detail': ({ id, groupID }) =>
    id
      ? { route: 'event-detail', params: { id, groupId: groupID === 'null' ? undefined : groupID } }
      : undefined,
  '/me/my_task/history': to('my-tasks', { status: 'other' }),
  '/me/my_task': ({ status }) => ({ route: 'my-tasks', params: { status } }),
  '/colleague': ({ department, office }) => {
    const route = 'support-contact/colleague'
    if (!department) return { route }
    return { route, params: { department, office: office ? readOffice(office) : undefined } }
  },
  '/privacy': to('privacy'),
  '/working-tools/my-asset': to('working-tools/my-asset'),
  '/working-tools/my-asset/detail': ({ assetName, modelID }) =>
    assetName && modelID
      ? { route: 'working-tools/my-asset/detail', params: { id: assetName, modelId: modelID } }
      : { route: 'working-tools/my-asset' },
  '/expense/transaction/detail': ({ id }) =>
    id ? { route: 'expense/transaction/detail', params: { id: Number(id) } } : undefined,
}

/** The same pages with their query parameters, in the format of the portal's own list. */
export const WEB_LINKS_SUPPORT = [
  'form_portal/detail?request=leave|wfh',
  'form_portal/send-parcel-form',
  'me/my_forms/detail?taskID=string',
  'me/my_task?Optional<status>=all|open|other',
  'me/my_task/history',
  'group/post?data=string',
  'group?data=string',
  'support-center',
  'support-center/support',
  'support-center/feedback',
  'support-center/support?Optional<related>=string&Optional<subCate>=string&Optional<supportType>=string',
  'support-center/feedback?Optional<related>=string&Optional<subCate>=string&Optional<feedbackType>=string',
  'support-center/create-request?Optional<type>=support|feedback&Optional<categoryid>=string&Optional<subcategoryid>=string&Optional<requesttypeid>=string',
  'support-center/my-requests',
  'support-contact/detail?contactID=string',
  'profile',
  'profile?edit-introduction=true|false',
  'profile/user?domain=string',
  'profile/user?edit-introduction=true|false',
  'search?key=string',
  'wiki/search?key=string',
  'wiki/category?id=string',
  'wiki/document?id=string',
  'event/detail?id=string&groupID=string',
  'colleague',
  'colleague?department=string&Optional<office>=string',
  'privacy',
  'working-tools/my-asset',
  'working-tools/my-asset/detail?assetName=string&modelID=string',
  'expense/transaction/detail?id=string',
  'form_portal/parking-face-access',
]
