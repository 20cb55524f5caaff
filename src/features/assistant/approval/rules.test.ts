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

test('an answer holds what was picked, and words of its own only where there are some', () => {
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
    'months before days, and zero of them',
    '2025-12-01',
    { maxMonthsAfter: 0, maxDaysAfter: 9 },
    undefined,
    '2025-12-01',
  ],
  ['another answer', '2025-12-01', { notBefore: 'start', maxDaysAfter: 2 }, '2026-03-30', '2026-04-01'],
  ['an answer still open', '2025-12-01', { notBefore: 'open', maxDaysAfter: 2 }, undefined, '2025-12-03'],
])('a date is limited by %s', (_, today, dateRange, minDate, maxDate) => {
  jest.useFakeTimers({ now: new Date(`${today}T12:00:00`) })
  expect(getDateLimits(from(dateRange), { start: '2026-03-30', open: 'soon' })).toEqual({ minDate, maxDate })
})

test.each<[string, Rest, string, 'form' | 'table', object | undefined]>([
  ['nothing in a form', {}, ' ', 'form', { kind: 'required' }],
  ['nothing in a table', {}, '', 'table', undefined],
  ['nothing where nothing is needed', { optional: true }, '', 'form', undefined],
  ['half an address', { inputType: 'email' }, 'a@b', 'table', { kind: 'email' }],
  ['an address between blanks', { inputType: 'email' }, ' a@b.c ', 'form', undefined],
  [
    'a day too early',
    from({ notBefore: '2026-02-01' }),
    '2026-01-31',
    'table',
    { kind: 'date_min', date: '2026-02-01' },
  ],
  [
    'a day too late',
    from({ notAfter: '2026-02-01' }),
    '2026-02-02',
    'form',
    { kind: 'date_max', date: '2026-02-01' },
  ],
])('%s', (_, rest, text, layout, error) =>
  expect(getFieldError(ask(rest), [], text, layout, {})).toEqual(error),
)

test('a table groups neighbours by section and ends with free questions', () => {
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

test('figures and dates are written for people', () => {
  expect(formatAmount(toDigits('1 234 567 VND'))).toBe('1,234,567')
  expect(['2025-03-07', '2025-3-7', '2025-13-01', '7 March 2025'].map(formatDetailValue)).toEqual([
    '07/03/2025',
    '2025-3-7',
    '2025-13-01',
    '7 March 2025',
  ])
})

test('the path of a file stands under either name', () => {
  expect(getActionFilePath({ name: 'write_file', args: { file_path: '', path: '/notes/a.md' } })).toBe(
    '/notes/a.md',
  )
  expect(getActionFilePath({ name: 'write_file' })).toBeUndefined()
})
