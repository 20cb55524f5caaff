import { caretAfter } from './caretAfter'

// "|" stands for the caret.
test.each([
  ['a digit inside', '1,25|34', '12,5|34'],
  ['a digit before a separator', '1234|567', '1,234|,567'],
  ['a digit at the end', '1234|', '1,234|'],
  ['a letter that is not taken', '1,2x|34', '1,2|34'],
  ['the loss of a separator', '1|234', '1|,234'],
  ['the loss of the first digit', '|,234', '|234'],
  ['the loss of everything', '|', '|'],
])('after %s the caret stays in its place', (_, typed, shown) => {
  const caret = caretAfter(typed.replace('|', ''), typed.indexOf('|'), shown.replace('|', ''))
  expect(caret).toBe(shown.indexOf('|'))
})
