import { registerApis } from '@/foundation/registries/apiRegistry'
import { showAlert } from '@/platform/alert'
import { openUrl } from '@/platform/open-url'
import { openQuiboApp, openTeamsApp, phoneCall, phoneDeskCall, sendEmail } from './contactActions'

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }))
jest.mock('@/platform/open-url', () => ({ openUrl: jest.fn() }))
jest.mock('@/foundation/config/buildConfig', () => ({
  buildConfig: { quiboHost: 'quibo.test', teamsHost: 'teams.test', youtubeHost: 'video.test' },
}))

const answers: Record<string, unknown> = { an: '+84912345678', quiet: { data: '' }, none: 'N/A' }
const answer = async (domain: string) => {
  if (!(domain in answers)) throw new Error('offline')
  return { data: answers[domain] }
}

beforeEach(() => {
  jest.resetAllMocks()
  jest.mocked(openUrl).mockResolvedValue()
  registerApis({ ContactApi: { getProfilePhone: answer, getProfileQuibo: answer } as never })
})

const NO_CALL = 'Không thể truy cập số điện thoại.'

test.each<[string, () => Promise<unknown>, string]>([
  [
    'a number that also works from abroad',
    () => phoneCall({ phoneNumber: '84912345678' }),
    'tel:+84912345678',
  ],
  [
    'a number without a country code as it is',
    () => phoneCall({ phoneNumber: '0912345678' }),
    'tel:0912345678',
  ],
  [
    'a number with the zeros of a call abroad as it is',
    () => phoneCall({ phoneNumber: '0084912345678' }),
    'tel:0084912345678',
  ],
  ['a foreign number as it is', () => phoneCall({ phoneNumber: '+13105551234' }), 'tel:+13105551234'],
  [
    'a foreign number with a gap after its country code',
    () => phoneCall({ phoneNumber: '+66 812345678' }),
    'tel:+66812345678',
  ],
  [
    'a foreign number with two gaps',
    () => phoneCall({ phoneNumber: '+95 9 123456789' }),
    'tel:+959123456789',
  ],
  [
    'an Italian number with its zero',
    () => phoneCall({ phoneNumber: '+39 0612345678' }),
    'tel:+390612345678',
  ],
  [
    'a number with a gap and a zero after its country code',
    () => phoneCall({ phoneNumber: '+84 (0)912345678' }),
    'tel:+84912345678',
  ],
  ['the number of an account', () => phoneCall({ domain: 'an', phoneNumber: '1' }), 'tel:+84912345678'],
  ['a desk number as it is', () => phoneDeskCall({ phoneNumber: '84912345678' }), 'tel:84912345678'],
  [
    'a chat without the zero after the country code',
    () => openQuiboApp({ displayName: 'An', quiboNumber: '+84 0912 345 678' }),
    'https://quibo.test/84912345678',
  ],
  ['a Teams chat', () => openTeamsApp('an@a.vn', 'An'), 'https://teams.test/l/chat/0/0?users=an@a.vn'],
  [
    'a Teams chat, and nothing else that the address may hold',
    () => openTeamsApp('r&d#1@a.vn', 'An'),
    'https://teams.test/l/chat/0/0?users=r%26d%231@a.vn',
  ],
  [
    'a mail',
    () => sendEmail('mailto:an@a.vn', { subject: 'Hi & bye', cc: 'b@a.vn' }),
    'mailto:an@a.vn?subject=Hi%20%26%20bye&body=&cc=b%40a.vn',
  ],
])('opens %s', async (_, act, url) => {
  await act()
  expect(jest.mocked(openUrl).mock.calls).toEqual([[url]])
  expect(showAlert).not.toHaveBeenCalled()
})

test.each<[string, () => Promise<unknown>, string]>([
  ['an account without a number', () => phoneCall({ domain: 'quiet' }), NO_CALL],
  ['a missing number', () => phoneCall({ phoneNumber: 'N/A' }), NO_CALL],
  ['a failed look-up', () => phoneCall({ domain: 'offline' }), NO_CALL],
  ['an empty desk number', () => phoneDeskCall({ phoneNumber: '' }), NO_CALL],
  [
    'a failed chat look-up',
    () => openQuiboApp({ displayName: 'An', domain: 'offline' }),
    'Không thể liên hệ Quibo An',
  ],
])('shows an alert for %s', async (_, act, title) => {
  await act()
  expect(openUrl).not.toHaveBeenCalled()
  expect(jest.mocked(showAlert).mock.calls).toEqual([[title]])
})

test('a URL that cannot be opened shows an alert for calls and chats, but not for emails', async () => {
  jest.mocked(openUrl).mockRejectedValue(new Error('no app'))
  await openTeamsApp('an@a.vn', 'An')
  await phoneDeskCall({ phoneNumber: '113' })
  await expect(sendEmail('an@a.vn')).resolves.toBe(false)
  expect(jest.mocked(showAlert).mock.calls).toEqual([['Không thể liên hệ Teams An'], [NO_CALL]])
})

test('chat and mail do nothing without an address', async () => {
  await openQuiboApp({ displayName: 'An', domain: 'none' })
  await openTeamsApp('N/A', 'An')
  await sendEmail('')
  expect(openUrl).not.toHaveBeenCalled()
  expect(showAlert).not.toHaveBeenCalled()
})
