import { markOf, shiftMonths, tapMonth } from './monthRange'

const month = (number: number, year = 2026) => new Date(year, number - 1, 1)
const numberOf = (time?: Date) => time && time.getMonth() + 1

test('taps on months select a single month or a range', () => {
  let choice: Parameters<typeof tapMonth>[0] = {
    start: month(3),
    end: month(5),
    prevStep: 'start',
    isFirstInteraction: true,
  }
  const taps: [tapped: number, start: number, end?: number][] = [
    [7, 7], // the first tap replaces the initial range
    [9, 7, 9],
    [8, 7, 9], // inside the range
    [9, 9],
    [4, 4], // before the start
    [6, 4, 6],
    [12, 12], // outside the range
  ]
  for (const [tapped, start, end] of taps) {
    choice = tapMonth(choice, month(tapped))
    expect([tapped, numberOf(choice.start), numberOf(choice.end)]).toEqual([tapped, start, end])
  }
})

test.each([
  [month(3), undefined, 'unknown starting unknown unknown'],
  [month(3), month(3), 'unknown starting unknown unknown'],
  [month(3), month(5), 'unknown rangeStart selected ending'],
])('the months of a range are marked', (start, end, marks) => {
  expect([2, 3, 4, 5].map((number) => markOf(month(number), { start, end })).join(' ')).toBe(marks)
})

test('a shifted range still covers whole months, also across a new year', () => {
  const spring = [month(3), new Date(2026, 5, 0, 23, 59, 59, 999)] as const
  expect(shiftMonths(...spring, 1)).toEqual({ start: month(4), end: new Date(2026, 6, 0, 23, 59, 59, 999) })
  const january = [month(1), new Date(2026, 1, 0, 23, 59, 59, 999)] as const
  expect(shiftMonths(...january, -1)).toEqual({
    start: month(12, 2025),
    end: new Date(2026, 0, 0, 23, 59, 59, 999),
  })
})
