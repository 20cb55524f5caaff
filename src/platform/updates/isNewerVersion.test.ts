import { isNewerVersion } from './isNewerVersion'

test.each([
  ['1.10.0', '1.9.9', true],
  ['1.2', '1.2.0', false],
  ['1.2.1', '1.2', true],
  ['0.9', '1.0', false],
])('%s is newer than %s: %s', (candidate, current, expected) => {
  expect(isNewerVersion(candidate, current)).toBe(expected)
})
