import { isPictureAddress } from './connectorGroups'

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
