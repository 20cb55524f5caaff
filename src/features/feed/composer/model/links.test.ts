import { followLinks } from './links'

test.each([
  ['the first address', [], 0, ['a'], 0],
  ['a further address', ['a', 'b'], 0, ['a', 'b', 'c'], 2],
  ['another address in the place of the last, with an earlier one chosen', ['a', 'b'], 0, ['a', 'c'], 0],
  ['the same addresses', ['a', 'b'], undefined, ['a', 'b'], undefined],
  ['a new address after the preview was closed', ['a'], undefined, ['b'], 0],
  ['no address any more', ['a'], 0, [], -1],
])('the previewed link after %s', (_, parseLinks, parseLinkIndex, found, expected) => {
  expect(followLinks({ parseLinks, parseLinkIndex }, found)).toEqual({
    parseLinks: found,
    parseLinkIndex: expected,
  })
})
