import { getAvatarColor } from './getAvatarColor'

test.each([
  ['', '#0052CC'],
  ['A', '#0078D4'],
  ['abc', '#36B37E'],
  // The hash of this name exceeds 32 bits.
  ['warehouse', '#FF5630'],
])('the colour of %j', (name, color) => {
  expect(getAvatarColor(name)).toBe(color)
})
