import { isSameRecipient, RECIPIENT_RULES, SENDER_RULES, shownServices } from './shipping'

const fine = true
const invalid = 'work.invalidData'

test.each([
  [
    'the sender’s name without its blanks',
    SENDER_RULES.name,
    { ' An ': fine, ' A ': invalid, '   ': invalid },
  ],
  [
    'the sender’s number',
    SENDER_RULES.tel,
    { ' 0901234567 ': fine, '090 123 4567': invalid, '123456': invalid },
  ],
  [
    'a name as typed, though not blanks alone',
    RECIPIENT_RULES.name,
    { 'A ': fine, A: invalid, '  ': invalid },
  ],
  [
    'a number as typed',
    RECIPIENT_RULES.tel,
    { '1234567': fine, ' 1234567': invalid, ['1'.repeat(16)]: invalid },
  ],
  ['an address that is there', RECIPIENT_RULES.address, { Hanoi: fine, Hue: invalid, '      ': invalid }],
])('a parcel needs %s', (_, { validate }, cases) => {
  for (const [text, verdict] of Object.entries(cases)) expect([text, validate(text)]).toEqual([text, verdict])
})

test('a recipient is known by name, number, address and kind of parcel; only the note may differ', () => {
  const lan = { name: 'Lan', tel: '0901234567', address: 'Hanoi', note: '' }
  expect(isSameRecipient(lan, { ...lan, name: ' Lan ', note: 'Keys', parcelType: 'document' })).toBe(true)
  expect(isSameRecipient(lan, { ...lan, name: 'lan' })).toBe(false)
  expect(isSameRecipient(lan, { ...lan, parcelType: 'goods' })).toBe(false)
})

test('the closed list of services never hides one that was chosen', () => {
  expect(shownServices(['delivery_notification'], false)).toHaveLength(3)
  expect(shownServices(['wooden_crating', 'bubble_wrapping'], false)).toEqual([
    'bubble_wrapping',
    'wooden_crating',
  ])
  expect(shownServices([], true)).toHaveLength(7)
})
