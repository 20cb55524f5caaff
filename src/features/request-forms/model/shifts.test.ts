import { withDay } from '../components/absence/FormDatePicker'
import { countDays, firstOpenDay, getShiftStatus } from './shifts'

test('a press toggles one half of a day, and an unsupported shift stays and counts as 0 days', () => {
  const press = (shift: string) => [getShiftStatus(shift, 'morning'), getShiftStatus(shift, 'afternoon')]
  expect(['full', 'morning', 'afternoon', 'unknown', 'night'].map(press)).toEqual([
    ['afternoon', 'morning'],
    ['unknown', 'full'],
    ['full', 'unknown'],
    ['morning', 'afternoon'],
    ['night', 'night'],
  ])
  expect(countDays({ a: 'full', b: 'full', c: 'morning', d: 'unknown', e: 'night' })).toBe(2.5)
})

test('firstOpenDay returns the latest 26th', () => {
  expect(['2026-01-25', '2026-12-27', '2026-03-25', '2026-03-31'].map(firstOpenDay)).toEqual([
    '2025-12-26',
    '2026-12-26',
    '2026-02-26',
    '2026-03-26',
  ])
})

test('withDay moves the other end of a range that would end before it starts', () => {
  const range = { from: '2026-03-03', to: '2026-03-05' }
  expect(withDay(range, 'from', '2026-03-07')).toEqual({ from: '2026-03-07', to: '2026-03-07' })
  expect(withDay(range, 'to', '2026-03-01')).toEqual({ from: '2026-03-01', to: '2026-03-01' })
  expect(withDay(range, 'to', '2026-03-09')).toEqual({ from: '2026-03-03', to: '2026-03-09' })
})
