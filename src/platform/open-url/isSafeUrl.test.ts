import { isSafeUrl } from './isSafeUrl'

test.each([
  ['https://a.vn/x?y=1', true],
  ['mailto:a@b.vn', true],
  ['tel:+84912345678', true],
  ['telprompt:0912345678', true],
  ['msteams://teams.test/l/chat', true],
  [' JavaScript:alert(1)', false],
  ['java\nscript:alert(1)', false],
  ['data:text/html,x', false],
  ['file:///etc/passwd', false],
  ['intent://scan/#Intent;end', false],
  ['custom:without-host', false],
  ['//a.vn', false],
  ['', false],
])('isSafeUrl of %j is %s', (url, expected) => {
  expect(isSafeUrl(url)).toBe(expected)
})
