import { codeIn } from './useSmsOtpVerify'

jest.mock('@/platform/sms-consent', () => ({ listenForSms: jest.fn() }))

test.each([
  ['Room 12: your code is 4821, valid 15 min', '4821'],
  ['1234567 is too long', '123456'],
  ['90210 or 481516', '90210'],
  ['Call 113 at 10', undefined],
])('finds the code, if there is one, in the message: %s', (text, code) => expect(codeIn(text)).toBe(code))
