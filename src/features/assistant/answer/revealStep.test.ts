import { revealStep } from './revealStep'

test.each<[string, number, number, number | null, number]>([
  ['a small backlog is revealed at the minimum speed', 0, 200, 30, 4],
  ['a large backlog is revealed faster', 0, 400, 30, 6],
  ['the first frame counts as 16 ms', 0, 4000, null, 32],
  ['a stalled frame counts as 64 ms', 0, 4000, 900, 128],
  ['the position never passes the end', 199, 200, 30, 200],
  ['the position moves up when the content shrinks', 300, 200, 30, 200],
])('%s', (_, revealY, height, time, expected) => {
  expect(revealStep(revealY, height, time)).toBeCloseTo(expected)
})
