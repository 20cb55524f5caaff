import type { ClarificationQuestion } from '../model/approval'
import { buildAnswer, buildAnswers, buildListItems, splitRecommended } from './answers'
import {
  formatAmount,
  formatDetailValue,
  getActionFilePath,
  getDateLimits,
  getFieldError,
  toDigits,
} from './fieldRules'

type Rest = Partial<ClarificationQuestion>
const ask = (rest: Rest = {}): ClarificationQuestion => ({ id: 'q', question: 'Which?', ...rest })
const options = [{ label: 'Keep (Recommended)' }, { label: 'Remove' }]

afterEach(() => jest.useRealTimers())

test.each([
  ['Keep current access (Recommended)', 'Keep current access', true],
  ['Keep  (recommended) ', 'Keep', true],
  ['Recommended', 'Recommended', false],
  ['The (Recommended) way', 'The (Recommended) way', false],
])('the label %s', (label, text, recommended) =>
  expect(splitRecommended(label)).toEqual({ text, recommended }),
)

test('an answer holds the selected labels, and typed text only if there is any and it is allowed', () => {
  expect(buildAnswer(ask({ options }), ['Remove'], '  ')).toEqual({ id: 'q', selected: ['Remove'] })
  expect(buildAnswer(ask({ options }), [], ' later ')).toEqual({ id: 'q', selected: [], custom: ' later ' })
  expect(buildAnswer(ask(), ['Remove'], '')).toEqual({ id: 'q', selected: [], custom: '' })
  const closed = ask({ options, allowCustom: false })
  expect(buildAnswers([closed], {}, { q: 'left over' })).toEqual([{ id: 'q', selected: [] }])
})

const from = (dateRange: ClarificationQuestion['dateRange']) => ask({ inputType: 'date', dateRange })

test.each([
  [
    'the last day of a shorter month',
    '2025-11-30',
    { notBefore: 'today', maxMonthsAfter: 3 },
    '2025-11-30',
    '2026-02-28',
  ],
  ['the earlier end', '2025-12-01', { notAfter: '2026-01-10', maxDaysAfter: 90 }, undefined, '2026-01-10'],
  [
    'months rather than days, even if there are none',
    '2025-12-01',
    { maxMonthsAfter: 0, maxDaysAfter: 9 },
    undefined,
    '2025-12-01',
  ],
  [
    'the answer to another question',
    '2025-12-01',
    { notBefore: 'start', maxDaysAfter: 2 },
    '2026-03-30',
    '2026-04-01',
  ],
  [
    'today if the other question has no date yet',
    '2025-12-01',
    { notBefore: 'open', maxDaysAfter: 2 },
    undefined,
    '2025-12-03',
  ],
])('a date is limited by %s', (_, today, dateRange, minDate, maxDate) => {
  jest.useFakeTimers({ now: new Date(`${today}T12:00:00`) })
  expect(getDateLimits(from(dateRange), { start: '2026-03-30', open: 'soon' })).toEqual({ minDate, maxDate })
})

test.each<[string, Rest, string, 'form' | 'table', object | undefined]>([
  ['an empty answer in a form is an error', {}, ' ', 'form', { kind: 'required' }],
  ['an empty answer in a table is allowed', {}, '', 'table', undefined],
  ['an empty answer to an optional question is allowed', { optional: true }, '', 'form', undefined],
  ['an incomplete e-mail address is an error', { inputType: 'email' }, 'a@b', 'table', { kind: 'email' }],
  ['spaces around an e-mail address are allowed', { inputType: 'email' }, ' a@b.c ', 'form', undefined],
  [
    'a date before the minimum is an error',
    from({ notBefore: '2026-02-01' }),
    '2026-01-31',
    'table',
    { kind: 'date_min', date: '2026-02-01' },
  ],
  [
    'a date after the maximum is an error',
    from({ notAfter: '2026-02-01' }),
    '2026-02-02',
    'form',
    { kind: 'date_max', date: '2026-02-01' },
  ],
])('%s', (_, rest, text, layout, error) =>
  expect(getFieldError(ask(rest), [], text, layout, {})).toEqual(error),
)

test('a table starts a section at each change of title and ends with free-text questions', () => {
  const sections = ['A', 'A', 'B', undefined, 'B']
  const questions = [
    ask({ id: 'free', section: 'A' }),
    ...sections.map((section, index) => ask({ id: String(index), section, options })),
  ]
  const keys = (layout: 'form' | 'table') => buildListItems(questions, layout).map(({ key }) => key)
  expect(keys('table')).toEqual(['q:0', 'q:1', 's:2:B', 'q:2', 'q:3', 's:4:B', 'q:4', 'q:free'])
  expect(keys('form')).toEqual(['q:free', 'q:0', 'q:1', 'q:2', 'q:3', 'q:4'])
  expect(buildListItems(questions, 'table')[2]).toMatchObject({ title: 'B', count: 1 })
})

test('amounts get thousands separators, valid dates become DD/MM/YYYY', () => {
  expect(formatAmount(toDigits('1 234 567 VND'))).toBe('1,234,567')
  expect(['2025-03-07', '2025-3-7', '2025-13-01', '7 March 2025'].map(formatDetailValue)).toEqual([
    '07/03/2025',
    '2025-3-7',
    '2025-13-01',
    '7 March 2025',
  ])
})

test('the path of a file is read from file_path or path', () => {
  expect(getActionFilePath({ name: 'write_file', args: { file_path: '', path: '/notes/a.md' } })).toBe(
    '/notes/a.md',
  )
  expect(getActionFilePath({ name: 'write_file' })).toBeUndefined()
})
