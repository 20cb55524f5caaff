import { dayjs } from '@/i18n/dayjs'
import { crashReporter } from '@/platform/crash'
import type { ServerTask, ServerTaskRow } from '../api/serverRecords'
import { addSrcDomain, serviceTagOf } from './display'
import { dueText } from './dueText'
import { formatPortalCategory, formatPortalFilter } from './portalRecords'
import { WorkHelper } from './WorkHelper'

const { formatTask } = WorkHelper

type Metas = Record<string, unknown>

const row = (service: string, { metas = {}, ...fields }: Partial<ServerTask> & { metas?: Metas } = {}) =>
  ({
    ID: 40,
    TaskID: 12,
    CreateDate: '2026-05-04T08:00:00Z',
    Creator: 'mai.tran',
    AssignTo: 'linh.nguyen',
    AssignToFullName: 'Linh',
    TaskServices: { ID: 7, DisplayName: 'The service', Name: service },
    TaskType: { Name: 'task', DisplayName: 'Task' },
    TaskStatus: { Name: 'open', DisplayName: 'Open' },
    TaskMetas: Object.entries(metas).map(([Key, Value], ID) => ({ ID, TaskID: 12, Key, Value })),
    ...fields,
  }) as ServerTask

test('a history row keeps its own id, and its fields override those of the nested task', () => {
  const { ID: _, ...task } = row('IT', { metas: { RequestID: '9' } })
  const wrapped = { ID: 40, TaskID: 12, CreateDate: 'later', Tasks: task } as unknown as ServerTaskRow
  expect(formatTask(wrapped, 'task')).toMatchObject({
    id: 12,
    uniqueId: 40,
    createdDate: 'later',
    RequestID: { Value: '9' },
  })
  expect(formatTask(row('IT'), 'task')).toMatchObject({ id: 12, uniqueId: 12 })
})

test.each<[string, Metas, object]>([
  ['encoded once', { Attachments: '[{"name":"a.pdf"}]' }, { Attachments: { Value: [{ name: 'a.pdf' }] } }],
  [
    'encoded twice, under the other name',
    { Files: JSON.stringify('["x"]') },
    { Attachments: { Value: ['x'] } },
  ],
  ['a flag as a number', { IsActionReceive: 1 }, { IsActionReceive: { Value: true } }],
  ['a flag that is none', { IsActionDelegate: 'true' }, { IsActionDelegate: { Value: false } }],
  ['no items', { ListAsset: '' }, { ListAsset: { Value: [] } }],
  [
    'an item without a type',
    { ListAsset: '[[{"Key":"ten_san_pham","Value":"Aster 14"}]]' },
    { ListAsset: { Value: [{ name: 'Aster 14' }] } },
  ],
  ['the version', { Version: '2' }, { taskService: { version: 2 } }],
])('formatTask reads request fields: %s', (_, metas, expected) => {
  expect(formatTask(row('IT', { metas }), 'task')).toMatchObject(expected)
})

test('unknown fields are dropped, unreadable fields are reported and left out', () => {
  const recordError = jest.spyOn(crashReporter, 'recordError').mockImplementation(() => undefined)
  const log = jest.spyOn(crashReporter, 'log').mockImplementation(() => undefined)
  const task = formatTask(row('IT', { metas: { constructor: 'x', ListAsset: '{', Note: 'n' } }), 'task')
  expect(Object.hasOwn(task, 'constructor')).toBe(false)
  expect(task).toMatchObject({ Note: { Value: 'n' } })
  expect(task.ListAsset).toBeUndefined()
  expect(log).toHaveBeenCalledWith('Error when format task: 1 - taskID - 12')
  expect(recordError).toHaveBeenCalledTimes(1)
})

test('a service without a display name shows its code', () => {
  const TaskServices = { ID: 7, DisplayName: null, Name: 'Garage' } as unknown as ServerTask['TaskServices']
  expect(serviceTagOf(formatTask(row('', { TaskServices }), 'task'))).toBe('Garage')
})

test.each([
  ['with holes', [null], [null, { ID: 1 }], [{ ID: 1 }]],
  ['that are none', {}, 'none', []],
])('a task with nested lists %s can still be read', (_, TaskMetas, TaskHistories, expected) => {
  const gaps = { TaskMetas, TaskHistories } as unknown as Partial<ServerTask>
  expect(formatTask(row('IT', gaps), 'task').taskHistories).toEqual(expected)
})

test('a task without service and type can be read but offers no actions', () => {
  const gaps = { TaskServices: null, TaskType: null } as unknown as Partial<ServerTask>
  const task = formatTask(row('', gaps), 'task')
  expect(task).toMatchObject({ id: 12, hasActionTask: false })
  expect([serviceTagOf(task), task.multilangTitle.en]).toEqual([
    '',
    expect.not.stringMatching(/undefined|work\./),
  ])
})

test.each([
  ['text', JSON.stringify({ fileList: [{ name: 'offer.pdf' }] }), [{ name: 'offer.pdf' }]],
  ['a record', { fileList: [{ name: 'offer.pdf' }] }, [{ name: 'offer.pdf' }]],
  ['unreadable', 'see the paper', undefined],
])('the attachments of a purchase whose details are %s', (_, Details, files) => {
  expect(formatTask(row('ERP', { metas: { Details } }), 'task').Attachments?.Value).toEqual(files)
})

test.each<[string, Partial<ServerTask>, boolean]>([
  ['IT', {}, true],
  ['IT', { IsActive: 0 }, false],
  ['IT', { TaskAction: { Name: 'approval', DisplayName: 'Approved' } }, false],
  ['IT', { TaskStatus: { Name: 'complete', DisplayName: 'Done' } }, false],
  ['ESP', {}, false],
])('a task of %s with %j needs an action: %s', (service, fields, waits) => {
  expect(formatTask(row(service, fields), 'task').hasActionTask).toBe(waits)
})

const leave = { TaskType: { Name: 'hr_leave_request', DisplayName: 'Leave' } }
const nobody = { AssignTo: '', AssignToFullName: '' }
const draft = { TaskStatus: { Name: 'draft', DisplayName: 'Draft' } }
const rejected = { TaskStatus: { Name: 'reject', DisplayName: 'Rejected' } }
const delivered = { TaskStatus: { Name: 'delivered', DisplayName: 'Delivered' } }
const postal = { TaskType: { Name: 'af_postal_request', DisplayName: 'Domestic shipping' } }
const parcel = { TaskType: { Name: 'af_parcel_request', DisplayName: 'Parcel' } }
const pickedUp = { TaskStatus: { Name: 'pickedUp', DisplayName: 'Picked up' } }
const payment = { TaskType: { Name: 'eform_payment_request', DisplayName: 'Payment' } }
const question = { TaskType: { Name: 'esp_raise_a_question', DisplayName: 'Question' } }

test.each<['task' | 'request', string, Parameters<typeof row>[1], string]>([
  [
    'task',
    'ESign',
    { metas: { recipientContactInfo: '{"role":"stamper"}' } },
    'Hi Linh, please take a look on my Contract stamping request.',
  ],
  ['task', 'ESign', {}, 'Hi Linh, please take a look on my Contract reviewing request.'],
  [
    'task',
    'DIdiz',
    { metas: { EnvTypeName: 'Lease', RequestID: 5 } },
    'Hi Linh, please take a look on my Lease 5 request',
  ],
  ['task', 'EForm', { metas: { Version: 2, RequestID: 5 } }, 'Hi Linh, Please approve my The service # 5'],
  [
    'task',
    'EForm',
    { ...payment, metas: { Version: 2, RequestID: 5 } },
    'Hi Linh, Please approve my Payment request # 5',
  ],
  ['task', 'AF', { metas: { RequestID: 5 } }, 'Please pick up Parcel #5 at the reception desk'],
  ['task', 'AF', { ...parcel, ...pickedUp, metas: { RequestID: 5 } }, 'Parcel Service #5'],
  ['task', 'EXPENSE', {}, 'Hi Linh. Please approve my Expense #12.'],
  ['task', 'IT', { metas: { RequestID: 5 } }, 'Hi Linh, please take a look on my IT request with ID #5'],
  ['task', 'HR', leave, 'Hi Linh, please take a look on my Leave request request with ID #'],
  ['request', 'ESign', {}, ''],
  [
    'request',
    'AF',
    { ...draft, metas: { Category: 'Box', RequestID: 5 } },
    'Your Box Request with ID #5 is waiting received from Linh',
  ],
  ['request', 'HR', draft, 'Your request has been recorded and queued for processing'],
  ['request', 'HR', { ...leave, ...nobody, metas: { RequestID: 88 } }, 'Leave #88'],
  [
    'request',
    'HR',
    { ...leave, metas: { RequestID: 5 } },
    'Your Leave request with ID #5 is waiting for Linh to approve.',
  ],
  ['request', 'HR', { ...leave, ...rejected, metas: { RequestID: 5 } }, 'Leave request #5'],
  ['request', 'HR', { ...leave, ...rejected }, 'Leave request'],
  ['request', 'EForm', { ...rejected, metas: { Version: 2, RequestID: 5 } }, 'eForm #5'],
  ['request', 'AF', { ...postal, ...delivered }, 'Domestic Delivery Order #12'],
  ['request', 'ESP', { metas: { RequestID: 5 } }, 'Your request #5 is being processed by Linh.'],
  ['request', 'ESP', { ...question, metas: { RequestID: 5 } }, 'Your request #5 is being processed by Linh.'],
  ['request', 'EForm', { metas: { RequestID: 5 } }, 'Your eForm with ID #5 is waiting approval from Linh'],
])('the title of a %s of %s with %j', (kind, service, fields, title) => {
  expect(formatTask(row(service, fields), kind).multilangTitle).toMatchObject({
    en: title,
    defaultValue: title,
  })
})

test('a translated title has no text in another language', () => {
  const { multilangTitle } = formatTask(row('HR', { ...leave, metas: { RequestID: 5 } }), 'task')
  expect(multilangTitle.vi).toBe('Chào Linh, vui lòng xem yêu cầu Nghỉ phép #5 của tôi')
})

test('the form catalogue has texts in every language, with a fallback for missing ones', () => {
  const texts = { th: { displayName: '' }, vi: { displayName: 'Đơn' }, zhTw: { displayName: '表單' } }
  const category = formatPortalCategory({
    requestGroupId: 3,
    priorityLanguage: 'vi',
    multiLanguageData: texts,
  })
  expect(category).toMatchObject({
    id: 3,
    portalList: [],
    multilangContent: { en: texts.vi, th: texts.vi, zh_tw: texts.zhTw },
  })
  const filter = formatPortalFilter({ id: 1, cateNameEn: 'Office', cateName: 'Văn phòng' }).multilangContent
  expect([filter.vi, filter.th]).toMatchObject([{ cateName: 'Văn phòng' }, { cateName: 'Office' }])
})

test.each([
  ['<img alt="" src="/a.png">', '<img alt="" src="https://x.test/a.png">'],
  [
    '<p><img src="/a.png"/><img src="https://y.test/b.png"></p>',
    '<p><img src="https://x.test/a.png"/><img src="https://y.test/b.png"></p>',
  ],
  ["<img src='/a.png'>", "<img src='/a.png'>"],
  ['', ''],
])('addSrcDomain completes relative image URLs in: %s', (html, expected) => {
  expect(addSrcDomain('https://x.test', html)).toBe(expected)
})

test.each([
  ['2026-05-04 11:59', 'Expired'],
  ['2026-05-04 18:30', '18:30'],
  ['2026-05-05 09:00', '09:00 May 5, 2026'],
  [undefined, ''],
])('the due text for %s', (time, text) => {
  expect(dueText(time, dayjs('2026-05-04 12:00'))).toBe(text)
})
