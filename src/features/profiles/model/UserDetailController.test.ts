import { when } from 'mobx'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { push } from '@/foundation/navigation/navigationService'
import { saveAuthKey } from '@/foundation/storage/appStorage'
import { withLocalBackend } from '@/foundation/testing/localBackend'
import { UtilServices } from '@/foundation/utils/UtilServices'
import { i18n } from '@/i18n/i18n'
import { showSnackBar } from '@/overlays/hosts/calls'
import { askUsers, UserServices } from '../services/UserServices'
import { UserDetailController } from './UserDetailController'
import type { UserRecord } from './UserModel'

jest.mock('@/overlays/hosts/calls', () => ({ showSnackBar: jest.fn(), showBottomSheet: jest.fn() }))
jest.mock('@/foundation/navigation/navigationService', () => ({ push: jest.fn() }))

const backend = withLocalBackend()
const translate = jest.spyOn(UtilServices, 'translate')

beforeEach(async () => {
  jest.clearAllMocks()
  translate.mockImplementation(async (text, language) => `${text} in ${language}`)
  await i18n.changeLanguage('en')
  saveAuthKey('@USERID', await backend.signIn('linh.nguyen'))
})

async function open(domain: string, change: Partial<UserRecord> = {}) {
  const record = await UserServices.getUserProfileByDomain(domain)
  const read = jest.spyOn(askUsers, 'getUserProfileByDomain').mockResolvedValueOnce({ ...record!, ...change })
  const page = UserDetailController.create()
  await page.fetchUser(domain)
  read.mockRestore()
  return page
}

const written = (texts: Record<string, string>, defaultLang?: string) => ({
  introduction: {
    defaultLang,
    multiLanguageData: Object.fromEntries(
      Object.entries(texts).map(([code, description]) => [code, { description }]),
    ),
  },
})

test.each([
  ['the reader’s language', written({ vi: 'Chào', en: 'Hi' }, 'vi'), 'en', 'Hi'],
  ['the author’s own', written({ vi: 'Chào', th: 'สวัสดี' }, 'th'), 'th', 'สวัสดี'],
  ['Vietnamese before others', written({ id: 'Halo', vi: 'Chào' }), 'vi', 'Chào'],
  [
    'a written language, if the author’s own is the reader’s',
    written({ en: '', vi: 'Chào' }, 'en'),
    'vi',
    'Chào',
  ],
  ['the only language that has a text', written({ id: 'Halo', th: '' }), 'id', 'Halo'],
  ['the reader’s for an empty page', written({}), 'en', undefined],
])('shows the introduction in %s', async (_, change, language, text) => {
  const page = await open('james.okoro', change)
  expect([page.currentLang, page.introduction]).toEqual([language, text])
  expect(translate).not.toHaveBeenCalled()
})

test('translates for other users, each language once, and keeps the chosen language after a refetch', async () => {
  const page = await open('james.okoro', written({ vi: 'Chào' }, 'vi'))
  expect(page.addressing).toBeUndefined()
  for (const code of ['en', 'vi', 'en'] as const) {
    page.changeLang(code)
    await Promise.resolve()
  }
  expect(page.introduction).toBe('Chào in en')
  expect(translate).toHaveBeenCalledTimes(1)
  // The second language is chosen while the first is being translated.
  for (const code of ['id', 'th'] as const) page.changeLang(code)
  await when(() => page.introduction === 'Chào in th')
  await page.fetchUser('james.okoro')
  expect(page.currentLang).toBe('th')

  const own = await open('linh.nguyen', written({ vi: 'Chào' }, 'vi'))
  own.changeLang('th')
  expect([own.isGuest, own.introduction, translate.mock.calls.length]).toEqual([false, 'Chào', 3])
})

test('a later change of the app language changes the introduction and the form of address', async () => {
  const page = await open('james.okoro', written({ vi: 'Chào', en: 'Hi' }, 'en'))
  await when(() => page.addressing === 'You can simply call me James')
  await i18n.changeLanguage('vi')
  expect(page.introduction).toBe('Chào')
  await when(() => page.addressing === 'Bạn có thể gọi mình là anh James')
})

test('a connection changes only after the server has confirmed it', async () => {
  const page = await open('mai.tran')
  const hearing = MyEventEmitter.addListener('connect', ({ userId, isConnect }) =>
    page.onEmitterConnectUser(userId, isConnect),
  )
  await backend.fail({ path: '/users/v1/connect/people', kind: 500, times: 1 })
  await page.connectUser(true)
  expect(page.profile?.isConnected).toBe(false)
  await page.connectUser(true)
  expect(page.profile?.isConnected).toBe(true)
  const told = jest.mocked(showSnackBar).mock.calls.map(([{ txMessage }]) => txMessage)
  expect(told).toEqual(['profile.message.connectFailed', 'profile.userWall.messageConnected'])
  hearing.remove()
})

test('opens the profile of the line manager only if there is one', async () => {
  const head = await open('mai.tran', { lineManagerDomain: null })
  head.onGoToLineManager()
  const own = await open('mai.tran', { lineManagerDomain: 'mai.tran' })
  own.onGoToLineManager()
  expect(push).not.toHaveBeenCalled()
  const page = await open('linh.nguyen')
  page.onGoToLineManager()
  expect(push).toHaveBeenCalledWith('userDetail', { domain: 'khoa.le' })
})
