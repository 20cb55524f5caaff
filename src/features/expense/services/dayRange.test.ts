import { type DayRange, tapDay } from './dayRange'

test('taps on days select a start, then an end, then a new range', () => {
  const taps = ['2026-05-10', '2026-05-05', '2026-05-12', '2026-05-08', '2026-05-08']
  const seen: DayRange[] = []
  for (const day of taps) seen.push(tapDay(seen.at(-1) ?? {}, day))
  expect(seen).toEqual([
    { start: '2026-05-10' },
    { start: '2026-05-05' },
    { start: '2026-05-05', end: '2026-05-12' },
    { start: '2026-05-08' },
    { start: '2026-05-08' },
  ])
  // The store keeps a single day as a range with the same start and end.
  const oneDay = { start: '2026-05-08', end: '2026-05-08' }
  expect(tapDay(oneDay, '2026-05-09')).toEqual({ start: '2026-05-08', end: '2026-05-09' })
})
