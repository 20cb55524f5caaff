import { NativeHelper } from './NativeHelper'

test('a language without fields shares the first filled record', () => {
  const th = { name: 'ไทย' }
  const zhCn = { name: '中' }
  const content = NativeHelper.formatMultilangContent({
    en: {},
    vi: { name: '' },
    th,
    zhCn,
    indo: { name: 'x' },
  })
  expect(Object.entries(content)).toEqual([
    ['en', zhCn],
    ['vi', zhCn],
    ['zh_cn', zhCn],
    ['th', th],
    ['zh_tw', zhCn],
    ['id', zhCn],
  ])
  expect(content.en).toBe(zhCn)
  expect(NativeHelper.formatMultilangContent(null).vi).toEqual({})
})

test('empty values are dropped at every depth', () => {
  const record = { a: '', b: 0, c: false, d: null, e: { f: '' }, g: ['', 'x'], h: { i: { j: 1 } } }
  expect(NativeHelper.removeNullObjectEntries(record)).toEqual({ g: { 1: 'x' }, h: { i: { j: 1 } } })
})
