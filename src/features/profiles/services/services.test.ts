import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { withLocalBackend } from '@/foundation/testing/localBackend'
import { i18n } from '@/i18n/i18n'
import type { ServerProfile } from '../api/serverRecords'
import { UserModel } from '../model/UserModel'
import { nextConnectionPage } from '../queries/useConnectionList'
import { SkillHelper } from './SkillHelper'
import { SkillServices } from './SkillServices'
import { UserHelper } from './UserHelper'
import { type ConnectionPage, findConnections, UserServices } from './UserServices'

jest.mock('@/platform/crash', () => ({ crashReporter: { recordError: jest.fn(), log: jest.fn() } }))

const backend = withLocalBackend()

test('the profile of every colleague can be loaded into UserModel', async () => {
  await backend.signIn('linh.nguyen')
  const people = await UserServices.searchUserPaginated({ keyword: '', page: 0, size: 500 })
  expect(people.length).toBeGreaterThan(20)
  for (const { domain, userId } of people) {
    const profile = await UserServices.getUserProfileByDomain(domain)
    const user = UserModel.create(profile!)
    expect([user.userId, user.isSystemAccount]).toEqual([userId, false])
  }
  expect(await UserServices.getUserProfileById('nobody')).toBeUndefined()
})

test('a profile with missing and invalid fields is accepted', () => {
  const [known, odd] = [{ type: 'PERSONAL' }, { type: 'SECRET' }].map((skill) => ({ ...skill, skillId: 's' }))
  const server = {
    ...{ userId: 'u1', domain: 'an.le', displayName: null, isNewUser: null, isActive: null, code: 7 },
    ...{ fullName: null, personalEmail: null, gender: null, personalSkill: [null, odd, known] },
    introductionV2: { multiLanguageData: null },
  }
  const user = UserModel.create(UserHelper.formatUserProfile(server as unknown as ServerProfile))
  expect(user).toMatchObject({ displayName: 'an.le', isActive: true, skills: [{ type: 'PERSONAL' }] })
})

test('converts introductions and skills to the language codes of the server and back', async () => {
  const profile = await UserServices.getUserProfileById(await backend.signIn('jiahao.chen'))
  expect(profile?.introduction?.defaultLang).toBe('zh_tw')
  const saved = await SkillServices.saveIntroduction({
    introduction: { multiLanguageData: { zh_tw: { description: '你好' }, th: { description: '' } } },
    skills: [...profile!.skills!, SkillHelper.generateSkill('PERSONAL', 'Juggling')],
  })
  expect(saved?.introduction?.multiLanguageData).toEqual({ zh_tw: { description: '你好' } })
  expect(saved?.skills?.map(({ skillName }) => skillName.zh_tw)).toEqual([
    ...profile!.skills!.map(({ skillName }) => skillName.zh_tw),
    'Juggling',
  ])
})

test('a search without matches offers its text as a new skill in every language', async () => {
  await backend.signIn('linh.nguyen')
  const search = { lang: 'zh_cn', type: 'PERSONAL', page: 1, size: 5 } as const
  expect((await SkillServices.getListSkill({ ...search, searchText: '' })).data).toHaveLength(5)
  const { data, totalElements } = await SkillServices.getListSkill({ ...search, searchText: 'Yodelling' })
  expect([totalElements, SkillHelper.isTempSkill(data[0]), data[0].skillName.id]).toEqual([
    1,
    true,
    'Yodelling',
  ])
  await backend.fail({ path: '/users/v2/skills', kind: 500 })
  expect(await SkillServices.getListSkill(search)).toEqual({ data: [], totalElements: 0 })
})

test.each([
  ['error200', false],
  ['sso', false],
  ['record', true],
] as const)('a push token counts as registered after the response %s: %s', async (kind, isKnown) => {
  const userId = await backend.signIn('linh.nguyen')
  await backend.fail({ path: '/features/v1/social/notification/firebase/put-token', kind })
  const registration = { token: 'token', userId, isRefreshFcmToken: false }
  expect(await UserServices.registerNotificationToken(registration)).toBe(isKnown)
})

test('a connection change emits the connect event, unless the request failed', async () => {
  const me = await backend.signIn('linh.nguyen')
  const colleague = (await UserServices.getUserProfileByDomain('dewi.lestari'))!.userId
  const heard: unknown[] = []
  const subscription = MyEventEmitter.addListener('connect', (event) => heard.push(event))

  expect(await UserServices.connectUserSocial({ targetUserId: colleague, status: true })).toBe(true)
  // Nobody can connect to themselves.
  expect(await UserServices.connectUserSocial({ targetUserId: me, status: true })).toBe(false)
  await backend.fail({ path: '/users/v1/connect/people', kind: 500, times: 1 })
  expect(await UserServices.connectUserSocial({ targetUserId: colleague, status: false })).toBe(false)
  // The connection is removed, but the response is lost.
  await backend.fail({ path: '/users/v1/connect/people', kind: 'lost' })
  expect(await UserServices.connectUserSocial({ targetUserId: colleague, status: false })).toBe(true)
  subscription.remove()
  expect(heard).toEqual([
    { userId: colleague, isConnect: true },
    { userId: me, isConnect: false },
    { userId: colleague, isConnect: false },
  ])
})

test('loads all pages of connections, also after one of them had to be retried', async () => {
  await backend.signIn('linh.nguyen')
  const everybody = await UserServices.searchUserPaginated({ keyword: '', page: 0, size: 30 })
  for (const { userId } of everybody)
    await UserServices.connectUserSocial({ targetUserId: userId, status: true })

  const pages: ConnectionPage[] = []
  let page: number | undefined = 1
  while (page !== undefined && pages.length < 10) {
    if (pages.length === 1) await backend.fail({ path: '/users/v1/connect/search', kind: 500, times: 1 })
    const search = { pageSize: 20, page, keyword: '', type: 'CONNECTING' } as const
    const answer = await findConnections(search).catch(() => findConnections(search))
    pages.push(answer)
    page = nextConnectionPage(answer, pages)
  }
  const [{ total }] = pages
  const people = pages.flatMap(({ data }) => data)
  expect(total).toBeGreaterThan(20)
  expect(new Set(people.map(({ userId }) => userId)).size).toBe(total)
  expect(people).toHaveLength(total)
})

test('settings and the form of address use the language codes of the server', async () => {
  await backend.signIn('linh.nguyen')
  const setting = (await UserServices.getUserSetting())!
  expect(await UserServices.updateUserSetting({ ...setting, appLang: 'zh_tw', lang: 'vi' })).toBe(true)
  expect(await UserServices.getUserSetting()).toMatchObject({ appLang: 'zhTw', lang: 'zhTw' })
  const english = await UserServices.getAddressing({ domain: 'jiahao.chen', language: 'en' })
  const chinese = await UserServices.getAddressing({ domain: 'jiahao.chen', language: 'zh_tw' })
  expect([english, chinese].every(Boolean) && english !== chinese).toBe(true)
  expect(await UserServices.getAddressing({ domain: 'nobody', language: 'en' })).toBeUndefined()
  expect(i18n.language).toBe('en')
})
