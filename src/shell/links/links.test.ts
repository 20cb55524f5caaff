import { StackRouter } from '@react-navigation/native'
import { Linking } from 'react-native'
import { navigationRef } from '@/foundation/navigation/navigationService'
import { saveAuthKey } from '@/foundation/storage/appStorage'
import { device } from '@/platform/device'
import { openUrl } from '@/platform/open-url'
import { DeepLinkHelper } from './DeepLinkHelper'
import { CONFIG_ROUTES_DEEP_LINK, isDeepLinkSupport } from './linkAddresses'
import { MyLinking } from './MyLinking'
import { openingAddress } from './openingAddress'
import { WEB_LINKS_SUPPORT, webLinks } from './webLinks'

jest.mock('@/platform/open-url', () => ({ openUrl: jest.fn(async () => undefined) }))

const PORTAL = 'https://staff.test'
const pack = (value: unknown) => encodeURIComponent(Buffer.from(JSON.stringify(value)).toString('base64'))
const packEscaped = (value: unknown) =>
  encodeURIComponent(btoa(encodeURIComponent(typeof value === 'string' ? value : JSON.stringify(value))))

const post = (record: object) => `/group/post?data=${pack(record)}`
const form = (page: string, type: string) =>
  `/support-center/${page}?related=${packEscaped({ categoryid: '7' })}&subCate=${packEscaped({
    subcategoryid: '',
  })}&${type}=${packEscaped({ requesttypeid: '12x' })}`

// Pages of the web portal, each with its app path and parameters. A page without a path has no screen in the
// app.
const portalPages: [page: string, route?: string, params?: object][] = [
  [post({ ID: 5, thread_id: 9 }), 'feed-detail', { id: 9 }],
  [post({ ID: 5 }), 'feed-detail', { id: 5 }],
  [post({})],
  ['/group/post'],
  ['/group/post?data=%7Bnot-packed'],
  ['/profile', 'user-detail'],
  ['/profile?edit-introduction=true', 'my-introduction'],
  ['/profile?edit-introduction=false', 'user-detail'],
  ['/profile/'],
  ['/profile/user?domain=lan.le&edit-introduction=true', 'user-detail', { domain: 'lan.le' }],
  ['/profile/user?edit-introduction=true', 'my-introduction'],
  ['/profile/user'],
  ['/form_portal/detail?request=leave', 'leave-request-form'],
  ['/form_portal/detail?request=wfh', 'wfh-request-form'],
  ['/form_portal/detail?request=constructor'],
  ['/form_portal/parking-face-access', 'parking-face-access'],
  ['/form_portal/send-parcel-form', 'send-parcel-form', { mode: 'add' }],
  [`/group?data=${pack({ ReferencesID: 'g1', Name: 'Đội bóng' })}`, 'group-detail', { id: 'g1' }],
  [`/group?data=${pack({ ID: 'g1' })}`],
  ['/group'],
  ['/support-center', 'support-center'],
  [form('support', 'supportType'), 'support-center/support-form', { cateId: 7, requestTypeId: Number.NaN }],
  [
    form('feedback', 'feedbackType'),
    'support-center/feedback-form',
    { cateId: 7, requestTypeId: Number.NaN },
  ],
  ['/support-center/support', 'support-center/support-form', {}],
  ['/support-center/my-requests', 'support-center/my-requests'],
  ['/support-center/create-request?categoryid=1', 'support-center'],
  ['/support-center/create-request?type=feedback', 'support-center/feedback-form', {}],
  [
    '/support-center/create-request?type=other&categoryid=1&subcategoryid=2&requesttypeid=3',
    'support-center/support-form',
    { cateId: 1, subCateId: 2, requestTypeId: 3 },
  ],
  ['/support-contact/detail?contactID=3', 'contact-detail', { contactId: '3' }],
  ['/support-contact/detail?contactid=3'],
  ['/wiki/category?id=4', 'wiki/category-detail', { id: '4' }],
  ['/wiki/category'],
  ['/wiki/document?id=4', 'wiki/document-detail', { id: '4' }],
  ['/wiki/document'],
  ['/me/my_forms/detail?taskID=T-1', 'task-detail', { id: 'T-1' }],
  ['/me/my_forms/detail'],
  ['/search?key=annual%20leave', 'search', { searchWord: 'annual leave' }],
  ['/search'],
  ['/wiki/search?key=vpn', 'search', { searchWord: 'vpn', type: 'WIKI' }],
  ['/wiki/search'],
  ['/event/detail?id=1&groupID=2', 'event-detail', { id: '1', groupId: '2' }],
  ['/event/detail?id=1&groupID=null', 'event-detail', { id: '1' }],
  ['/event/detail?groupID=2'],
  ['/me/my_task/history', 'my-tasks', { status: 'other' }],
  ['/me/my_task?status=open', 'my-tasks', { status: 'open' }],
  ['/me/my_task', 'my-tasks', {}],
  ['/colleague?office=x', 'support-contact/colleague'],
  [
    `/colleague?department=IT&office=${packEscaped('Đà Nẵng')}`,
    'support-contact/colleague',
    { department: 'IT', office: 'Đà Nẵng' },
  ],
  [
    `/colleague?department=IT&office=${packEscaped(['Hà Nội', 'Huế'])}`,
    'support-contact/colleague',
    { department: 'IT', office: 'Hà Nội' },
  ],
  ['/privacy', 'privacy'],
  ['/working-tools/my-asset', 'working-tools/my-asset'],
  [
    '/working-tools/my-asset/detail?assetName=LT-1&modelID=8',
    'working-tools/my-asset/detail',
    { id: 'LT-1', modelId: '8' },
  ],
  ['/working-tools/my-asset/detail?assetName=LT-1', 'working-tools/my-asset'],
  ['/expense/transaction/detail?id=31', 'expense/transaction/detail', { id: 31 }],
  ['/expense/transaction/detail'],
  ['/ai-agents/artifacts/a/b%20c.html', 'artifact-viewer', { artifactPath: 'a/b%20c.html' }],
  ['/artifacts/x', 'artifact-viewer', { artifactPath: 'x' }],
  ['/artifacts/'],
  ['/ai-agents/projects/join/t0k3n', 'ai-agents/project-join', { token: 't0k3n' }],
  ['/ai-agents/agent/hr%20bot/history', 'ai-agents/chat', { agentId: 'hr bot' }],
  ['/ai-agents', 'ai-agents/chat'],
  ['/ai-agents/', 'ai-agents/chat'],
  ['/payroll'],
]

test.each(portalPages.map(([page, route, params]) => ({ page, route, params })))(
  'the portal page $page opens $route',
  ({ page, route, params }) => {
    const format = () => DeepLinkHelper.formatWebLink(PORTAL + page)
    if (!route) expect(format).toThrow()
    else expect(format()).toEqual({ route, params })
  },
)

test('every supported page of the portal has a conversion', () => {
  const pages = WEB_LINKS_SUPPORT.map((page) => `/${page.split('?')[0]}`)
  expect(new Set(pages)).toEqual(new Set(Object.keys(webLinks)))
})

test.each([
  ['feed-detail?id=1', true],
  ['feed-detail', false],
  ['feed-detail?id=', false],
  ['working-tools/my-asset/detail?id=1', false],
  ['working-tools/my-asset/detail?id=1&modelId=2', true],
  ['artifact-viewer', false],
  ['support-contact/colleague', true],
  ['support-contact/colleague?office=Hue', false],
  ['support-contact/colleague?office=Hue&department=IT', true],
  ['support-contact/department', true],
  ['user-detail', true],
  ['constructor', false],
  ['', false],
])('app path "%s" can be run: %s', (path, expected) => {
  expect(DeepLinkHelper.isValidDeepLink(`zuRidor://zuridor/${path}`)).toBe(expected)
})

describe('following links', () => {
  const dispatch = jest.fn()
  beforeEach(() => {
    jest.clearAllMocks()
    const getRootState = () => ({ index: 0, routes: [{ name: 'bottomTab' }] })
    navigationRef.current = { isReady: () => true, dispatch, getRootState } as any
  })

  test.each([
    ['a tab, from the tabs', [], ['my-tasks'], ['bottomTab']],
    [
      'a tab, from a page above them',
      ['feed-detail?id=1'],
      ['my-tasks'],
      ['bottomTab', 'postDetail 1', 'workTabBar myTask'],
    ],
    [
      'a folder above a document, and one inside it',
      ['wiki/document-detail?id=1'],
      ['wiki/category-detail?id=2', 'wiki/category-detail?id=3'],
      ['bottomTab', 'wikiDocumentDetail 1', 'categoryDetail 2', 'categoryDetail 3'],
    ],
    [
      'another document',
      ['wiki/document-detail?id=1'],
      ['wiki/document-detail?id=2'],
      ['bottomTab', 'wikiDocumentDetail 1', 'wikiDocumentDetail 2'],
    ],
  ])(
    '%s: a link opens above the current page, and a second tap on the link changes nothing',
    async (_case, open, taps, expected) => {
      const names = [
        'bottomTab',
        'postDetail',
        'workTabBar',
        'wikiDocumentDetail',
        'categoryDetail',
        'wikiHome',
      ]
      const options = { routeNames: names, routeParamList: {}, routeGetIdList: {} }
      const router = StackRouter({})
      let state = router.getInitialState(options)
      dispatch.mockImplementation((action) => {
        state = router.getStateForAction(state, { ...action, target: undefined }, options) as typeof state
      })
      Object.assign(navigationRef.current!, { getRootState: () => state })
      for (const path of [...open, ...taps, taps.at(-1)])
        await MyLinking.openLink(`zuRidor://zuridor/${path}`)
      const titleOf = ({ name, params = {} }: { name: string; params?: { id?: string; screen?: string } }) =>
        name === 'bottomTab' ? name : `${name} ${params.id ?? params.screen}`
      expect(state.routes.map(titleOf)).toEqual(expected)
      dispatch.mockReset()
    },
  )

  const opened = () => {
    let target = dispatch.mock.calls[0]?.[0].payload
    while (target?.params?.screen) target = { name: target.params.screen, params: target.params.params }
    return target && [target.name, target.params]
  }

  test.each([
    ['an app link', 'zuridor://zuridor/feed-detail?id=1', ['postDetail', { id: '1' }]],
    ['a portal page', `${PORTAL}${post({ ID: 12 })}`, ['postDetail', { id: '12' }]],
    ['the search of the portal', `${PORTAL}/search?key=vpn`, ['globalSearch', { searchWord: 'vpn' }]],
    ['the search of the app', `${PORTAL}/search?searchWord=vpn`, ['globalSearch', { searchWord: 'vpn' }]],
    [
      'an app path that the portal uses otherwise',
      `${PORTAL}/working-tools/my-asset/detail?id=LT-1&modelId=8`,
      ['assetDetail', { id: 'LT-1', modelId: '8' }],
    ],
    ['a tab', 'zuRidor://zuridor/my-tasks', ['myTask', undefined]],
    ['numbers', `${PORTAL}/expense/transaction/detail?id=31`, ['transactionDetail', { id: 31 }]],
    ['a task', `${PORTAL}/task-detail?id=7&triggerAction=APPROVE`, ['taskDetail', { id: '7' }]],
  ])('%s opens its screen', async (_kind, url, expected) => {
    await MyLinking.openLink(url)
    expect(opened()).toEqual(expected)
    expect(openUrl).not.toHaveBeenCalled()
  })

  test.each(['', 'no address', `${PORTAL}/payroll`, `${PORTAL}/feed-detail`])(
    '"%s" opens nothing',
    async (url) => {
      await MyLinking.openLink(url)
      expect(dispatch).not.toHaveBeenCalled()
    },
  )

  test.each(['https://news.test/a', 'https://test/feed-detail?id=1', 'mailto:hr@staff.test', 'tel:+84901'])(
    '%s is opened by the operating system',
    async (url) => {
      await MyLinking.openLink(url)
      expect(openUrl).toHaveBeenCalledWith(url)
      expect(dispatch).not.toHaveBeenCalled()
    },
  )

  test('linkTo opens an app path with its parameters', async () => {
    expect(await MyLinking.linkTo('wiki/category-detail', { id: 42, name: undefined })).toBe(true)
    expect(opened()).toEqual(['categoryDetail', { id: '42' }])
    expect(await MyLinking.linkTo('feed-detail')).toBe(false)
  })

  test('the initial link opens only for the first user who signs in with it', async () => {
    jest.replaceProperty(device, 'os', 'android')
    jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('zuridor://zuridor/feed-detail?id=1')
    const opensFor = async (userId: string) => {
      dispatch.mockClear()
      saveAuthKey('@USERID', userId)
      await MyLinking.triggerLinkOnLogged()
      return dispatch.mock.calls.length > 0
    }
    expect(await opensFor('anna')).toBe(true)
    expect(await opensFor('anna')).toBe(true) // after her session has expired
    expect(await opensFor('ben')).toBe(false)
  })

  test('a portal page without a screen opens in the browser once if it is the initial link', async () => {
    jest.replaceProperty(device, 'os', 'android')
    jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(`${PORTAL}/payroll`)
    await MyLinking.triggerLinkOnLogged()
    await MyLinking.triggerLinkOnLogged() // after the session has expired
    expect(jest.mocked(openUrl).mock.calls).toEqual([[`${PORTAL}/payroll`]])
  })
})

test.each([
  [`http://localhost:4000${post({ ID: 12 })}`, '/feed-detail?id=12'],
  [
    `http://localhost:4000/?link=${encodeURIComponent('zuRidor://zuridor/task-detail?id=7')}`,
    '/task-detail?id=7',
  ],
  [`http://localhost:4000/?link=${encodeURIComponent(`${PORTAL}/privacy`)}`, '/privacy'],
  ['http://localhost:4000/?link=https://elsewhere.test/feed-detail', undefined],
  ['http://localhost:4000/feed-detail?id=12', undefined],
  ['http://localhost:4000/notification', undefined],
  ['http://localhost:4000/', undefined],
])('a browser opened at %s shows %s', (href, expected) => {
  expect(openingAddress(href)).toBe(expected)
})

test('isDeepLinkSupport finds app paths at every level of the path table', () => {
  expect(isDeepLinkSupport(`${PORTAL}/x/my-tasks`, CONFIG_ROUTES_DEEP_LINK as object)).toBe(true)
  expect(isDeepLinkSupport(`${PORTAL}/payroll`, CONFIG_ROUTES_DEEP_LINK as object)).toBe(false)
})
