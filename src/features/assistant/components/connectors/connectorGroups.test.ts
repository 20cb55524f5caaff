import { getAvatarColor, isPictureAddress } from './connectorGroups'

test.each([
  ['', '', '#0052CC'],
  // 97 × 31 + 98 leaves 1 when divided by 8.
  ['ab', 'Boards', '#0078D4'],
  ['', 'ab', '#0078D4'],
  ['warehouse', '', '#FF5630'],
])('the colour of %j called %j', (code, name, color) => {
  expect(getAvatarColor({ code, name })).toBe(color)
})

test.each([
  ['https://a.vn/icon', true],
  ['/icon', true],
  ['icon.svg', true],
  ['mail', false],
  ['', false],
  [undefined, false],
])('%j as a picture: %s', (icon, isPicture) => {
  expect(isPictureAddress(icon)).toBe(isPicture)
})
