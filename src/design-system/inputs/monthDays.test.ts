import { isWithin, weeksOfMonth } from './monthDays'

it.each([
  ['2026-02-10', 4, 0],
  ['2024-02-29', 5, 4],
  ['2026-08-31', 6, 6],
])('lays out the month of %s in %i weeks', (day, weeks, firstWeekday) => {
  const month = weeksOfMonth(day)
  expect(month).toHaveLength(weeks)
  expect(month[0].findIndex(Boolean)).toBe(firstWeekday)
  const days = month.flat().filter(Boolean)
  expect(days).toContain(day)
  expect(new Set(days.map((each) => each?.slice(0, 7)))).toEqual(new Set([day.slice(0, 7)]))
})

it.each([
  ['2026-03-09', false],
  ['2026-03-10', true],
  ['2026-03-12', true],
  ['2026-03-13', false],
])('isWithin includes the first and the last allowed day: %s', (day, isOpen) => {
  expect(isWithin(day, '2026-03-10', '2026-03-12')).toBe(isOpen)
})
