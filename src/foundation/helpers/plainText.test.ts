import { formatPhoneNumber, isPhoneNumber, samePhoneNumber } from './phoneNumbers'
import * as plainText from './plainText'

test.each([
  ['+84912345678', '0912345678'],
  ['84912345678', '0912345678'],
  ['0912345678', '0912345678'],
  ['+84984123484', '0984123484'],
  ['Mobile: +840912345678', '0912345678'],
  ['0912 345 678', '0912 345 678'],
  ...['+886912345678', '+8613812345678', '+66812345678', '02812345678', '+842838123456', '+13105551234'].map(
    (other) => [other, other],
  ),
])('formatPhoneNumber of %s is %s', (text, expected) => {
  expect(formatPhoneNumber(text)).toBe(expected)
})

test('phone numbers are compared in their national form, and foreign numbers are recognized', () => {
  expect(samePhoneNumber('+84912345678', '0912345678')).toBe(true)
  expect(samePhoneNumber('84912345678', '+84912345679')).toBe(false)
  expect(samePhoneNumber('', '')).toBe(false)
  expect(isPhoneNumber('call +13105551234')).toBe(true)
  expect(isPhoneNumber('+8613612345678')).toBe(true)
  expect(isPhoneNumber('0912 345 678')).toBe(false)
})

const long = 'a'.repeat(31)

test.each<[keyof typeof plainText, unknown[], unknown]>([
  ['formatName', [' Lê  Văn An '], ' Lê  Văn An '],
  ['formatName', ['nguyễn thị ánh minh lê'], 'nguyễn T. Á. M. lê'],
  ['convertViToEn', ['Đà Nẵng ĂN Ý a\u0301'], 'da Nang aN y a'],
  ['foldForSearch', [' Đà NẴNG '], 'da nang'],
  ['linkIn', ['Online: https://teams.example/1 (code 5)'], 'https://teams.example/1'],
  ['linkIn', ['https://teams.example/1（密码5）'], 'https://teams.example/1'],
  ['linkIn', ['Garden Room'], 'Garden Room'],
  ['capitalizeFirstLetter', [''], ''],
  ['capitalizeFirstLetter', ['éa B'], 'Éa B'],
  ['truncateWhiteSpace', ['  a   b\t\n  '], 'a b\t\n'],
  ['truncateWhiteSpace', [12], 12],
  ['ellipsizeText', [`${'a'.repeat(32)}\n${'b'.repeat(33)}`], `${'a'.repeat(32)}\n${'b'.repeat(30)}...`],
  ['shortenFileName', [`${long}.pdf`], `${long.slice(1)}....pdf`],
  ['shortenFileName', [`${long.slice(1)}.pdf`], `${long.slice(1)}.pdf`],
  ['shortenFileName', [long], long],
  ['shortenFileName', ['report-final.doc', { prefixLen: 3, suffixLen: 2 }], 'rep...al.doc'],
  ['withoutDirections', ['Ann\u202Efdp.exe'], 'Annfdp.exe'],
  ['withoutDirections', ['\u2067תלוש\u2069 \u200F12.pdf'], 'תלוש \u200F12.pdf'],
  ['escapeRegExp', ['a-b/c.(d)|[e]{f}\\^$*+?'], 'a\\-b\\/c\\.\\(d\\)\\|\\[e\\]\\{f\\}\\\\\\^\\$\\*\\+\\?'],
  ['encodeRFC5987ValueChars', ["ý (1)*'~!.png"], '%C3%BD%20%281%29%2A%27~!.png'],
  ['getDomainByUrl', ['HTTPS://Files.a.vn:80/x'], 'files.a.vn'],
  ['getDomainByUrl', ['https://me@a.vn'], undefined],
  ['getDomainByUrl', ['https://a.vn\\@b.vn/x.pdf'], undefined],
  ['getDomainByUrl', ['http://a.vn'], undefined],
  ['getDomainByUrl', ['a.vn'], undefined],
])('%s of %j is %j', (name, args, expected) => {
  const operation = { ...plainText }[name] as (...args: unknown[]) => unknown
  expect(operation(...args)).toBe(expected)
})

test('getRandomString returns three characters, even for a short random fraction', () => {
  const random = jest.spyOn(Math, 'random').mockReturnValue(0.5)
  expect(plainText.getRandomString()).toBe('i00')
  random.mockRestore()
})
