import { isSameRecipient, RECIPIENT_RULES, SENDER_RULES, shownServices, tidyTel } from './shipping'

const fine = true
const invalid = 'work.invalidData'

test.each([
  ['the trimmed name of the sender', SENDER_RULES.name, { ' An ': fine, ' A ': invalid, '   ': invalid }],
  [
    'the trimmed phone number of the sender',
    SENDER_RULES.tel,
    { ' 0901234567 ': fine, '090 123 4567': invalid, '123456': invalid },
  ],
  [
    'the untrimmed name of a recipient, which must not be only spaces',
    RECIPIENT_RULES.name,
    { 'A ': fine, A: invalid, '  ': invalid },
  ],
  [
    'the untrimmed phone number of a recipient',
    RECIPIENT_RULES.tel,
    { '1234567': fine, ' 1234567': invalid, ['1'.repeat(16)]: invalid },
  ],
  ['the address of a recipient', RECIPIENT_RULES.address, { Hanoi: fine, Hue: invalid, '      ': invalid }],
])('the rules of the parcel form check %s', (_, { validate }, cases) => {
  for (const [text, verdict] of Object.entries(cases)) expect([text, validate(text)]).toEqual([text, verdict])
})

test.each([
  ['(+84) 912-345.678', fine],
  ['0912 345 678 ext 12', invalid],
  ['028 3822 1234/105', invalid],
  ['0912 345 678; ', fine],
  ['０912 345 678', invalid],
])('the phone number %s, once tidied, is: %s', (typed, verdict) => {
  expect(RECIPIENT_RULES.tel.validate(tidyTel(typed))).toBe(verdict)
})

test('the zero in brackets after a country code is not part of the phone number', () => {
  const typed = ['+84 (0)912 345 678', '(+84) (0)912 345 678', '(0)912 345 678']
  expect(typed.map(tidyTel)).toEqual(['84912345678', '84912345678', '0912345678'])
})

test('isSameRecipient compares name, phone number, address and parcel type, but not the note', () => {
  const lan = { name: 'Lan', tel: '0901234567', address: 'Hanoi', note: '' }
  expect(isSameRecipient(lan, { ...lan, name: ' Lan ', note: 'Keys', parcelType: 'document' })).toBe(true)
  expect(isSameRecipient(lan, { ...lan, name: 'lan' })).toBe(false)
  expect(isSameRecipient(lan, { ...lan, parcelType: 'goods' })).toBe(false)
})

test('the collapsed list of services never hides a selected one', () => {
  expect(shownServices(['delivery_notification'], false)).toHaveLength(3)
  expect(shownServices(['wooden_crating', 'bubble_wrapping'], false)).toEqual([
    'bubble_wrapping',
    'wooden_crating',
  ])
  expect(shownServices([], true)).toHaveLength(7)
})
