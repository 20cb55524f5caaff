import { RegexHelper } from './RegexHelper'

const matches = (pattern: RegExp, text: string) => text.match(pattern) ?? []

test.each([
  ['HASHTAG_REG', 'a # and #quản_lý #ĐÀ', ['#', '#quản_lý', '#ĐÀ']],
  ['HASHTAG_REG', '看 #公司活动，ดู #ข่าวดี', ['#公司活动', '#ข่าวดี']],
  ['LIST_HASHTAG_REG', 'a # and #quản_lý #ĐÀ #Ok', ['#quản_lý', '#Ok']],
  ['MENTION_REG', '@Lý, @ @a_b', ['@Lý', '@', '@a']],
  ['MENTION_REG', '请@王小明，@สมชาย', ['@王小明', '@สมชาย']],
  ['URL_REG', 'https://a-b.vn:80/x?y#z', ['https://a-b.vn:80/x?y#z']],
  ['URL_REG', 'HTTP://A.VN', ['HTTP://A.VN']],
  ['URL_REG', 'see https://a.vn', []],
  ['URL_REG', 'https://localhost/x', []],
  [
    'URL_MULTI_REG',
    'https://a.vn/x. (https://b.vn) "https://c.vn [https://d.vn/e]) https://f.vn/',
    ['https://a.vn/x', 'https://d.vn/e', 'https://f.vn/'],
  ],
  ['URL_MULTI_REG', '见https://a.vn/x，和（https://a.vn/报告）。', ['https://a.vn/x', 'https://a.vn/报告']],
  ['IMAGE_MULTI_REG', 'see https://a.vn/b/c.d.PNG and https://a.vn/b.pdf', ['https://a.vn/b/c.d.PNG']],
  ['XSS_VULNERABLE_REG', '<a originalsrc="x" href="y" originalsrc=z>', ['originalsrc="x"', 'originalsrc=z']],
  ['EMAIL_REG', 'mailto:an.le@company.com.vn', ['mailto:an.le@company.com.vn']],
  ['EMAIL_REG', 'an@my-company.com', []],
  ['EMAIL_REG', 'an@company1.com', []],
  ['EMAIL_REG', 'an.van.le@company.com', []],
  [
    'EMBEDED_LINK_REG',
    '<div class="media"><oembed url="u"></oembed></div>',
    ['<div class="media"><oembed url="u"></oembed></div>'],
  ],
  [
    'SPLIT_LINE_CONTENT',
    'One\n\nTwo `x`\n```ts\nlet a\n\nlet b\n```\nEnd',
    ['One\n\n', 'Two `x`\n', '```ts\nlet a\n\nlet b\n```\n', 'End'],
  ],
] as [Exclude<keyof typeof RegexHelper, 'removeBreakLineRedundant'>, string, string[]][])(
  '%s finds its matches in %j',
  (name, text, expected) => {
    expect(Array.from(matches(RegexHelper[name], text))).toEqual(
      RegexHelper[name].global ? expected : expected.slice(0, 1),
    )
  },
)

test('URL_MULTI_REG names the parts of an address', () => {
  expect(RegexHelper.URL_MULTI_REG.exec('at https://docs.a.vn:80/x?y=1!')?.slice(1)).toEqual([
    'https',
    'docs.a.vn',
    'docs.a',
    'vn',
    '80',
    '/x?y=1',
  ])
})

test('each read of a pattern returns a new RegExp that starts at the beginning', () => {
  const tests = [1, 2, 3].map(() => RegexHelper.URL_REG.test('https://a.vn'))
  expect(tests).toEqual([true, true, true])
})

test('NATION_CODE_REG searches a long run of digits in linear time', () => {
  const start = performance.now()
  expect(RegexHelper.NATION_CODE_REG.test(`${'8'.repeat(50_000)}x`)).toBe(false)
  expect(performance.now() - start).toBeLessThan(500)
})

test.each([
  ['IMG_1.MOV', 'IMG_1.mp4'],
  ['my_movie.mp4', 'my_movie.mp4'],
])('MOV_FILE_REG changes the file name %s to %s', (name, expected) => {
  expect(name.replace(RegexHelper.MOV_FILE_REG, '$1.mp4')).toBe(expected)
})

test.each([
  [`${'a'.repeat(39)}.pdf`, `${'a'.repeat(39)}.pdf`],
  [`0123456789${'x'.repeat(25)}.tail.pdf`, '0123456789....tail.pdf'],
])('SHORTEN_FILE_NAME shortens %s to %s', (name, expected) => {
  expect(name.replace(RegexHelper.SHORTEN_FILE_NAME, '...')).toBe(expected)
})

test.each([
  ['  a  b \n c\n\nd \n', 'a b c\nd'],
  ['', ''],
  [undefined, undefined],
])('removeBreakLineRedundant of %j is %j', (text, expected) => {
  expect(RegexHelper.removeBreakLineRedundant(text)).toBe(expected)
})
