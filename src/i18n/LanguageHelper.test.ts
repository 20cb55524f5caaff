import { LanguageHelper } from '@/i18n/LanguageHelper'

const { getPriorityLang, encodeLang, decodeLang, remapDataWithPriorityLang } = LanguageHelper

test('language codes are converted to server codes and back', () => {
  expect(['', 'zh_cn', 'zh_tw', 'th'].map(encodeLang)).toEqual(['en', 'zhCn', 'zhTw', 'th'])
  expect(['', undefined, 'zhCn', 'zhTw', 'indo'].map(decodeLang)).toEqual([
    '',
    undefined,
    'zh_cn',
    'zh_tw',
    'indo',
  ])
})

test.each([
  ['vi', [], 'en'],
  ['en', ['th', 'vi'], 'vi'],
  ['th', ['th'], 'en'],
  ['id', ['en'], 'en'],
] as const)('%s among %j falls back to %s', (lang, available, fallback) => {
  expect(getPriorityLang(lang, [...available])).toBe(fallback)
})

test('a language without server content gets a copy of its fallback language', () => {
  const content = remapDataWithPriorityLang({
    id: { name: 'Nama' },
    th: { name: 'ชื่อ' },
    zhCn: null,
    vi: { name: '' },
    indo: { name: 'x' },
  })
  expect(content).toEqual({
    en: { name: 'ชื่อ' },
    vi: { name: 'ชื่อ' },
    zh_cn: { name: 'ชื่อ' },
    th: { name: 'ชื่อ' },
    zh_tw: { name: 'ชื่อ' },
    id: { name: 'Nama' },
    indo: { name: 'x' },
  })
  content.en.name = 'changed'
  expect(content.vi.name).toBe('ชื่อ')
  expect(remapDataWithPriorityLang({ en: '', vi: undefined })).toEqual({})
})

test('the mapper sees each filled server language once', () => {
  const mapper = jest.fn((name: string, code: string) => ({ name, code }))
  const content = remapDataWithPriorityLang({ zhTw: '名稱', th: '' }, mapper)
  expect(mapper.mock.calls).toEqual([['名稱', 'zh_tw']])
  expect(content.en).toEqual({ name: '名稱', code: 'zh_tw' })
})
